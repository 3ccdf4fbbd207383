/*
 * Lets code read the log kind without knowing its source.
 */
namespace Vantrel.Game.Logic;

public interface IApplicationSettings
{
    LogKind LogType { get; }
}
