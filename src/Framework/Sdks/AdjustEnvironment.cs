/*
 * Names the two environments that an attribution start can be given.
 */
namespace Vantrel.Framework.Sdks;

public enum AdjustEnvironment { Sandbox, Production }
