/*
 * Describes one loaded ad as a database row, which Of fills from the ad and DatabaseHandler
 * inserts and queries.
 */
using SQLite;
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Persistence;

/// <summary>One row of the table of loaded ads.</summary>
[Table(TableName)]
public sealed record AdFillRecord
{
    public const string TableName = "AdFillRecord";

    /// <summary>
    /// The database numbers the rows as they are inserted. DatabaseHandler sorts by this and not by
    /// Timestamp to find the latest ones.
    /// </summary>
    [PrimaryKey, AutoIncrement, Column("id")] public long Id { get; set; }
    [Column("key")] public string? Key { get; set; }
    /// <summary>
    /// Queries compare this column with the enum's number, so renumbering ADStyle would make stored
    /// rows count for another format.
    /// </summary>
    [Column("style")] public ADStyle AdStyle { get; set; }
    [Column("placement_id")] public string? PlacementId { get; set; }
    [Column("platform")] public Platform Platform { get; set; }
    [Column("unit_id")] public string? UnitId { get; set; }
    [Column("value")] public double Value { get; set; }
    [Column("timestamp")] public long Timestamp { get; set; }

    public static AdFillRecord Of(IMediationAd ad) => new()
    {
        Key = ad.ReqParam.RequestKey,
        AdStyle = ad.ReqParam.Style,
        PlacementId = ad.ReqParam.PlacementId,
        Platform = ad.AdParam.Platform,
        UnitId = ad.AdParam.SdkUnitId,
        Value = ad.GetValue(),
        Timestamp = GameTime.GetTimestamps(),
    };
}
