namespace Vantrel.Playtest.Damaging;

/// <summary>What a flipped bit or an editor makes of one member of a file that can still be read.</summary>
public enum Nonsense { Absent, Negative, Huge, OtherType }
