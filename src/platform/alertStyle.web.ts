/** The looks of a question to the member, in the colours of the theme. */
export const alertStyle = `
  dialog[open] {
    --midnight: #002135;
    --fire-orange: #ff643c;
    --warm-yellow: #ffebca;
    --active-blue: #00c3d7;
    display: flex;
    flex-direction: column;
    box-sizing: border-box;
    width: min(342px, 100% - 48px);
    padding: 28px 24px 24px;
    border: 0;
    border-radius: 28px;
    background: white radial-gradient(50% 120px at top, var(--warm-yellow), white);
    color: var(--midnight);
    font: 16px/24px 'RoreruzuvoZov-Regular', sans-serif;
    text-align: center;
    white-space: pre-line;
    overflow-wrap: anywhere;
    box-shadow: 0 24px 64px #00182666;
    animation: alert-rise 0.2s ease-out;
  }
  dialog::backdrop {
    background: #001826b3;
    animation: alert-fade 0.2s;
  }
  dialog h2 {
    margin: 0 0 8px;
    font: 700 20px/26px 'RoreruzuvoZov-Bold', sans-serif;
  }
  dialog p {
    margin: 0;
    overflow: auto;
  }
  dialog :empty {
    display: none;
  }
  dialog div {
    display: flex;
    flex-wrap: wrap;
    gap: 12px;
    margin-top: 24px;
  }
  dialog button {
    flex: 1;
    min-width: fit-content;
    min-height: 48px;
    padding: 12px 20px;
    border: 1px solid var(--midnight);
    border-radius: 24px;
    background: var(--midnight);
    color: white;
    font: 700 14px/22px 'RoreruzuvoZov-Bold', sans-serif;
    letter-spacing: 1px;
    text-transform: uppercase;
    cursor: pointer;
  }
  dialog button.cancel,
  dialog button.default:not(:last-child) {
    background: white;
    color: var(--midnight);
  }
  dialog button.destructive {
    border-color: var(--fire-orange);
    background: var(--fire-orange);
    color: var(--midnight);
  }
  dialog button:active {
    opacity: 0.7;
  }
  dialog button:focus-visible {
    outline: 3px solid var(--active-blue);
    outline-offset: 2px;
  }
  @keyframes alert-rise {
    from { opacity: 0; transform: translateY(16px); }
  }
  @keyframes alert-fade {
    from { opacity: 0; }
  }
  @media (prefers-reduced-motion) {
    dialog, dialog::backdrop { animation: none; }
  }
`;
