namespace Vantrel.Mediation.Clients;

/// <summary>Hands out 1, 2, 3 and so on, to any thread.</summary>
public sealed class UniqueIdGenerator
{
    private long _issued;

    public long Generate() => (long)((ulong)(Interlocked.Increment(ref _issued) - 1) % long.MaxValue) + 1;
}
