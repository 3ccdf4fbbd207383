/*
 * Gives the numbers that Program.Main returns to the system.
 */
namespace Vantrel.Desktop;

public static class ExitCode
{
    public const int Success = 0;
    public const int Crash = 1;
    public const int CannotStart = 2;
}
