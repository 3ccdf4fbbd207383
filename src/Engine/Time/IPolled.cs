namespace Vantrel.Engine.Time;

internal interface IPolled
{
    /// <summary>False when the work has ended.</summary>
    bool Poll();
}
