namespace Vantrel.Mediation.Records;

/// <summary>Makes the key that ties together one load's trace lines, events and stored rows.</summary>
public interface IRequestKeyGenerator
{
    string GenerateRequestKey();
}
