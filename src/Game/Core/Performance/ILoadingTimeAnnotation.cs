namespace Vantrel.Game.Core.Performance;

/// <summary>Measures loading spans; any object serves as a span's key.</summary>
public interface ILoadingTimeAnnotation
{
    (string Status, bool Success) Start(object key, Annotation annotation);

    (string Status, bool Success) Stop(object key);
}
