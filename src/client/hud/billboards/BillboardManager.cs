namespace Game;

/// <summary>Names, blood and arrows over those who stand in the world.</summary>
public partial class BillboardManager
{
    public static class EventNames
    {
        public const string RemoveBillboards = "BillboardManager.RemoveBillboards";
        public const string ShowBillboardsInfo = "BillboardManager.ShowBillboardsInfo";
        public const string Title = "BillboardManager.Title";
        public const string GuildTitle = "BillboardManager.GuildTitle";
        public const string MilitaryRank = "BillboardManager.MilitaryRank";
    }
}
