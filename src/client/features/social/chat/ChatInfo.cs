using Package;

namespace Game;

public partial class ChatManager
{
    /// <summary>One message, shared by all who show it.</summary>
    public class ChatInfo
    {
        /// <summary>Above 0 it didn't reach the server, and waits under this number to be sent again.</summary>
        public int offline_id { get; set; }

        public string sender_name { get; set; } = "";

        /// <summary>The role; 0 or less for the game itself.</summary>
        public long sender_uid { get; set; }

        public int src_channel { get; set; }

        /// <summary>With a <see cref="ItemPlaceholder"/> for each of the details that stand between its words.</summary>
        public string chat_content { get; set; } = "";

        /// <summary>The career.</summary>
        public int sender_occupation { get; set; }

        public int viplevel { get; set; }

        public string time { get; set; } = "";

        /// <summary>Faces, things and whatever else stands in the message, in their order.</summary>
        public List<DetailInfo> items { get; set; } = [];

        public bool IsFromPlayer => sender_uid > 0;

        /// <summary>Which part of the guild's quiz it is; null for all other messages.</summary>
        public DetailType.DT? Quiz => this is { src_channel: ChannelBit.Guild, IsFromPlayer: false, items: [var first, ..] } ? first.type : null;

        public bool IsOwn => IsFromPlayer && sender_uid == EntityWorld.Instance.EntSelf?.ID;
    }

    /// <summary>Whom private messages go to.</summary>
    /// <param name="PrivateTalkUID">0 for nobody</param>
    public readonly record struct PrivateTalk(long PrivateTalkUID, string PrivateTalkName);

    public static class EventNames
    {
        /// <summary>A message of the team (<see cref="ChatInfo"/>).</summary>
        public const string TeamMessage = "ChatManager.TeamMessage";

        /// <summary>A message that had got lost (<see cref="ChatInfo"/>): it will come back as a new one.</summary>
        public const string SentAgain = "ChatManager.SentAgain";

        /// <summary>The guild's quiz has begun or ended (bool).</summary>
        public const string QuestionFunIconState = "ChatManager.QuestionFunIconState";
    }
}
