namespace Vantrel.Foundation.Logging;

/// <summary>Where a <see cref="LogBuilder"/> gets its adapters.</summary>
internal interface INewBuilder
{
    ILogAdapter[] Output();
}
