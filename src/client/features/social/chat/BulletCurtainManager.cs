/*
 * Lets chat messages fly over the screen, paced by a timer. Add2BulletCurtain queues those of
 * channels that are on and starts the timer if none runs. PopOne hands the next to Launch, which
 * takes a unit from the pool; End gives it back when the unit calls back, its channel is switched
 * off or Release is called. The timer stops when PopOne finds nothing left to show.
 */
namespace Game;

/// <summary>Messages that fly over the game and below its windows, one a second, of the channels that the player has switched on.</summary>
public sealed class BulletCurtainManager
{
    private const string IsBulletCurtainOnTag = "IsBulletCurtainOn";
    private const int CallInterval = 1000; // milliseconds

    /// <summary>When more has been said, the oldest are passed over.</summary>
    private const int MostWaiting = 20;

    /// <summary>The channels that have a switch, and how it stands at first.</summary>
    private static readonly Dictionary<int, int> Switches = new()
    {
        [ChannelBit.SingleWorld] = 0,
        [ChannelBit.Guild] = 0,
        [ChannelBit.Team] = 1,
        [ChannelBit.TeamOrg] = 0,
        [ChannelBit.Private] = 1,
    };

    private readonly Queue<ChatManager.ChatInfo> BulletCurtainNews = [];
    private readonly List<ChatInfo2BulletCurtain> BulletCurtainUnits = [];
    private UIPool BulletCurtainPool;
    private Transform? root;
    private uint timer;

    private BulletCurtainManager()
    {
    }

    public static BulletCurtainManager Instance { get; } = new();

    public static bool CheckIsBulletCurtainShow(int channel) => Switches.ContainsKey(channel);

    /// <summary>
    /// A stored choice wins over the first state: without one, Team is on and Guild is off.
    /// </summary>
    public static bool CheckIsBulletCurtainOn(int channel) =>
        Switches.TryGetValue(channel, out var first) && LocalStorage.GetInt(IsBulletCurtainOnTag + channel, first) != 0;

    public void SetBulletCurtainOn(int channel, bool isOn)
    {
        if (!CheckIsBulletCurtainShow(channel))
        {
            return;
        }
        LocalStorage.SetInt(IsBulletCurtainOnTag + channel, isOn ? 1 : 0);
        if (!isOn)
        {
            // FindAll gives a list of its own, so End can take units out of BulletCurtainUnits
            // meanwhile.
            BulletCurtainUnits.FindAll(unit => unit.Channel == channel).ForEach(End);
        }
    }

    public void Add2BulletCurtain(ChatManager.ChatInfo chatInfo)
    {
        if (!CheckIsBulletCurtainOn(chatInfo.src_channel))
        {
            return;
        }
        // The 21st waiting message pushes out the first.
        if (BulletCurtainNews.Count == MostWaiting)
        {
            BulletCurtainNews.Dequeue();
        }
        BulletCurtainNews.Enqueue(chatInfo);
        // 0 means that no timer runs; a second one would double the pace.
        if (timer == 0)
        {
            timer = TimerHeap.AddTimer(0, CallInterval, PopOne);
        }
    }

    public void Release()
    {
        BulletCurtainNews.Clear();
        BulletCurtainUnits.ToList().ForEach(End);
    }

    /// <summary>While nobody would see them, they wait.</summary>
    private void PopOne()
    {
        // The timer goes on, so the queue is looked at again a second later.
        if (!UINodesManager.IsNoEventsUIRootSeen)
        {
            return;
        }
        while (BulletCurtainNews.TryDequeue(out var next))
        {
            // Asked again, as the channel may have been switched off while the message waited.
            if (CheckIsBulletCurtainOn(next.src_channel))
            {
                Launch(next);
                return;
            }
        }
        TimerHeap.DelTimer(timer);
        // Without this, Add2BulletCurtain would never start a timer again.
        timer = 0;
    }

    private void Launch(ChatManager.ChatInfo chatInfo)
    {
        TakeRoot();
        var unit = BulletCurtainPool.Get()!.GetComponent<ChatInfo2BulletCurtain>()!;
        BulletCurtainUnits.Add(unit);
        unit.SetChat(chatInfo, () => End(unit));
    }

    private void End(ChatInfo2BulletCurtain unit)
    {
        BulletCurtainUnits.Remove(unit);
        // A unit that was destroyed with the interface tests false and can't go back to the pool.
        if (unit)
        {
            BulletCurtainPool.ReUse(unit.SceneObject);
        }
    }

    /// <summary>Made anew when the interface is.</summary>
    private void TakeRoot()
    {
        // A destroyed root isn't null but tests false, hence both checks.
        if (root is { } old && old)
        {
            return;
        }
        root = new SceneObject("Pool2BulletCurtain", typeof(RectTransform)).Transform;
        ViewTools.ResetTransform(root.SceneObject, UINodesManager.NoEventsUIRoot);
        BulletCurtainPool = new UIPool(nameof(ChatInfo2BulletCurtain), root, false);
    }
}
