/*
 * Common base that lets the container check an extension's Enable flag.
 */
namespace Vantrel.Framework.Kernel;

public abstract class ExtensionSetting : SerializeSetting;
