using GameData;
using Package;

namespace Game;

/// <summary>News of the world: they run across the screen, one after another, and stand in the chat with links in them.</summary>
public sealed class BroadcastManager : BaseSubSystemManager
{
    // Where a row is shown.
    private const int Everywhere = 0;
    private const int OnlyOnScreen = 1;
    private const int OnlyInChat = 2;

    /// <summary>When more has happened, the oldest are passed over: the chat has them all.</summary>
    private const int MostWaiting = 5;

    private readonly Queue<string> m_BroadcastQueue = [];

    private BroadcastManager()
    {
    }

    public static BroadcastManager Instance { get; } = new();

    public void AddQueue(string content)
    {
        if (content.Length == 0)
        {
            return;
        }
        if (m_BroadcastQueue.Count == MostWaiting)
        {
            m_BroadcastQueue.Dequeue();
        }
        m_BroadcastQueue.Enqueue(content);
        OpenBroadcast();
    }

    /// <summary>These needn't run any more: what they tell of is over.</summary>
    public void TakeBack(IReadOnlyCollection<string> contents)
    {
        var rest = m_BroadcastQueue.Where(content => !contents.Contains(content)).ToList();
        m_BroadcastQueue.Clear();
        rest.ForEach(m_BroadcastQueue.Enqueue);
        BroadcastUI.Instance?.TakeBack(contents);
    }

    /// <summary>The next text to run; null when there is none.</summary>
    public string? TakeNext() => m_BroadcastQueue.TryDequeue(out var content) ? content : null;

    public override void Release() => m_BroadcastQueue.Clear();

    protected override void AddListener()
    {
        Answer<NewBroadCastInfoPush>(OnNewBroadCastInfoPush);
        Listen<bool>(EventNames.BroadcastOfTownUI, OnTownShown);
    }

    /// <summary>What runs by waits with the town, and goes on where it was.</summary>
    private void OnTownShown(bool isShown)
    {
        if (!isShown)
        {
            UIManagerControl.Instance.HideUI("BroadcastUI");
        }
        else if (m_BroadcastQueue.Count > 0 || BroadcastUI.Instance is { IsRunning: true })
        {
            OpenBroadcast();
        }
    }

    /// <summary>Over the town and fights alone: who is busy in a window reads the news later.</summary>
    private static void OpenBroadcast()
    {
        if (UIManagerControl.Instance.IsOpen("TownUI") || UIManagerControl.Instance.IsOpen("BattleUI"))
        {
            BroadcastUI.OpenView();
        }
    }

    private void OnNewBroadCastInfoPush(NewBroadCastInfoPush down)
    {
        if (GameTables.Instance.Row<GuangBoNeiRong>(down.id) is not { } row)
        {
            return;
        }
        if (row.show is not (Everywhere or OnlyOnScreen or OnlyInChat))
        {
            Log.Error($"不存在的显示类型：{row.show}");
            return;
        }
        var details = row.hitEventId.Select((link, i) => Complete(i < down.paramters.Count ? down.paramters[i] : new DetailInfo(), link)).ToList();
        if (row.show != OnlyInChat)
        {
            AddQueue(Fill(row, i => ChatText.GetDetailInfoName(details[i])));
        }
        if (row.show != OnlyOnScreen)
        {
            ChatManager.Instance.BroadcastMessageReceive(Fill(row, static _ => ChatManager.ItemPlaceholder), details);
        }
    }

    private static string Fill(GuangBoNeiRong row, Func<int, string> find)
    {
        var text = Words.Of(row.desc);
        for (var i = 0; i < row.hitEventId.Count; i++)
        {
            text = text.Replace($"{{{i}}}", find(i));
        }
        return text;
    }

    /// <summary>The server names people and things. Where a feature is found stands in the table.</summary>
    private static DetailInfo Complete(DetailInfo detail, int link)
    {
        if (GameTables.Instance.Row<GuangBoLianJie>(link) is not { } row)
        {
            detail.type = DetailType.DT.Default;
            return detail;
        }
        detail.type = LinkType.GetDetailType(row.type);
        if (row.type is LinkType.UI or LinkType.Interface)
        {
            (detail.cfgId, detail.label) = (row.type == LinkType.UI ? row.link : row.hitEventId, Words.Of(row.name));
        }
        if (row.click == 0)
        {
            detail.label = row.type == LinkType.Item ? GameDataUtils.GetItemName(detail.cfgId, false) : detail.label;
            detail.type = DetailType.DT.Default;
        }
        return detail;
    }
}
