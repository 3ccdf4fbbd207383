using Vantrel.Game.Core.Messages;

namespace Vantrel.Game.Shop;

/// <summary>A bundle's goods were granted, so the lists may be out of date.</summary>
public sealed record BundleChangeMessage : UIMessage<BundleChangeMessage>
{
    public static BundleChangeMessage Instance { get; } = new();
}
