namespace Game;

/// <summary>Names, blood and arrows over those who stand in the world.</summary>
public partial class BillboardManager
{
    private const float MAX_AVC_DISTANCE = 15;
    private const float MAX_AVC_DISTANCE_NPC = 25;

    /// <summary>Metres within which somebody of an <see cref="ActorType"/> shows a name and can be tapped.</summary>
    public static float GetDistanceOfAVC(int type) => type == ActorType.NPC ? MAX_AVC_DISTANCE_NPC : MAX_AVC_DISTANCE;

    public static class EventNames
    {
        public const string RemoveBillboards = "BillboardManager.RemoveBillboards";
        public const string ShowBillboardsInfo = "BillboardManager.ShowBillboardsInfo";
        public const string Title = "BillboardManager.Title";
        public const string GuildTitle = "BillboardManager.GuildTitle";
        public const string MilitaryRank = "BillboardManager.MilitaryRank";
    }
}
