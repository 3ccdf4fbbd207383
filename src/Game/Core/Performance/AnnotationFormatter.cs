/*
 * Renders both stages of an annotation as text for log lines.
 */
namespace Vantrel.Game.Core.Performance;

public static class AnnotationFormatter
{
    public static string Format(Annotation annotation) => $"LoadStage:{annotation.LoadStage}, PageStage:{annotation.PageStage}";
}
