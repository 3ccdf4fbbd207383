namespace Vantrel.Playtest.Damaging;

/// <summary>What a crash or a failing disk leaves of a file.</summary>
public enum Damage { Emptied, CutInHalf, Noise }
