namespace Vantrel.Game.Model.MagicTiles;

/// <summary>The reels of the slot machine, as the scene provides them.</summary>
public interface ISlotMachine
{
    void SetNextTargets(int[] targets);
    IEnumerable<Image> GetSelectedSlotElements();
    void PlaySlotElementsAppearParticle();
    void Run();
}
