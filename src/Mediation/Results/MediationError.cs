/*
 * Numbers the failures that SimpleErrorClient and ShowNotRewardedErrorClient turn into a code by a
 * cast and into a message by ToString, so renumbering or renaming a member changes what GetCode or
 * GetMessage returns.
 */
namespace Vantrel.Mediation.Results;

/// <summary>The mediation's own error codes. An error's message is the member's name.</summary>
public enum MediationError
{
    NotInitMediation = 10000,
    NoMatchedController = 20000,
    ByAllPlatformFailed = 30000,
    ByStopLoadInvalidated = 30001,
    ByEmptyGroup = 30002,
    ByEmptyAdConfig = 30003,
    ByNoCacheWhenTrigger = 30004,
    ByCancelRequested = 40000,
    ByTimeout = 40001,
    ByPlatformLoadFailed = 40002,
    ByCancelWithUser = 40003,
    MayBeTriggeredFromBackground = 40004,
    BySdkNotInitializedBecauseOfUmp = 40005,
    BySdkNotInitializeComplete = 40006,
    DelayOrMissingCloseCallback = 50000,
}
