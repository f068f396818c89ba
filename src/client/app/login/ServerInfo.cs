namespace Game;

public partial class LoginManager
{
    /// <summary>A game server to choose.</summary>
    public class ServerInfo
    {
        public int serverId;
        public string host;

        /// <summary>Kept, not used to connect.</summary>
        public string host2;
        public int port;
        public string serverName;
        public ServerStatusType status;

        /// <summary>Told to whoever chooses the server.</summary>
        public string desc;

        /// <summary>0 for players, 1 for testers, 2 for the review of a store.</summary>
        public int is_test;

        /// <summary>1: its link sends pings, and numbers its packets.</summary>
        public int is_ping = 1;
        public int is_sn = 1;

        /// <summary>Servers that were merged into this one.</summary>
        public List<int> childServer = [];

        public enum ServerStatusType
        {
            NEW = 0,
            HOT = 1,
            MAINTAIN = 2,
            FULL = 3,
            HIDE = 4,
            CLOSE = 5,
            TIPS = 6,
        }
    }
}
