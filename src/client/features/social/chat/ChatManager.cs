using Package;

namespace Game;

/// <summary>What is said, line by line.</summary>
public static partial class ChatManager
{
    /// <summary>One line.</summary>
    public class ChatInfo
    {
        public string sender_name { get; set; } = "";

        /// <summary>The role; 0 or less for the game itself.</summary>
        public long sender_uid { get; set; }

        public int src_channel { get; set; }

        public string chat_content { get; set; } = "";

        /// <summary>Faces, things and whatever else stands in the line, in their order.</summary>
        public List<DetailInfo> items { get; set; } = [];
    }

    public static class EventNames
    {
        /// <summary>A line of the team (<see cref="ChatInfo"/>).</summary>
        public const string TeamMessage = "ChatManager.TeamMessage";
    }
}
