import { getFinisherCardImage, getRequiredImage, getSRCardImage } from './cardImages';

test('two trainers have pictures of their own', () => {
  const own = ['Derud', 'DEVURU'].flatMap((name) => [
    getFinisherCardImage(name),
    getSRCardImage(name),
  ]);
  expect(new Set([...own, getRequiredImage()]).size).toBe(5);
  expect([getFinisherCardImage('Coria'), getSRCardImage()]).toEqual([
    getRequiredImage(),
    getRequiredImage(),
  ]);
});
