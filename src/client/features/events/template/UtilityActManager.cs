using Package;

namespace Game;

/// <summary>The event that the server makes up from a set of pages. It gives the whole interface its dress, too.</summary>
public class UtilityActManager : BaseSubSystemManager
{
    /// <summary>The usual dress.</summary>
    public const string strWvpxkey = "wvpx";

    /// <summary>Its background.</summary>
    public const string strWvpxBg = "wvpx-bg";

    /// <summary>The condition that says how often an exchange can be made; 0 for any number.</summary>
    public const string Limit = "limit";

    private const int AheadText = 530523;
    private const int TakenText = 530224;
    private const int ExchangedText = 513103;

    private ActTemplatePush? m_ActTemplatePush;
    private string askedFor = "";

    public static UtilityActManager Instance { get; } = new();

    /// <summary>Of the page that was asked for last.</summary>
    public GetActTemplateInfoRes? GetActTemplateInfoRes { get; private set; }

    /// <summary>The view opens with the next page that comes. Who leaves it meanwhile has changed his mind.</summary>
    public bool IsAwaited { get; set; }

    /// <summary>A page of its view has something to take.</summary>
    public bool HasRedDot => M_dicActTemplateRedDotsHintPush.Values.Any(static page => page.red_dots_hint);

    public Dictionary<string, ActTemplateTabs> M_dicActTemplateRedDotsHintPush { get; } = [];

    public static class EventNames
    {
        /// <summary>A page has come, or what a claim has made of it.</summary>
        public const string GetActTemplateInfoRes = "UtilityActManager.GetActTemplateInfoRes";

        public const string ActTemplateRedDotsHintPush = "UtilityActManager.ActTemplateRedDotsHintPush";
    }

    /// <summary>The view of a page; empty for one that there isn't.</summary>
    public static string GetUI(string strTabName) => strTabName switch
    {
        "login" => "LeiJiDengLuUI",
        "recharge" => "LeiJiChongZhi",
        "consume" => "LeiJiXiaoFei",
        "action" => "XXXingDongUI",
        "exchange" => "JiangLiDuiHuanUI",
        "recharge_days" => "NewLianXuChongZhiUI",
        _ => "",
    };

    public ActTemplatePush? GetActTemplatePush() => m_ActTemplatePush;

    public bool IsShowHolidayEffect() => m_ActTemplatePush is { is_open: true, skin: not strWvpxkey };

    /// <summary>Its view opens with the answer.</summary>
    /// <param name="stab_name">a page; empty for the first one</param>
    public void SendGetActTemplateInfoReq(string stab_name = "")
    {
        if (m_ActTemplatePush is not { is_open: true })
        {
            Toast.Show(AheadText); // links lead here on every day
            return;
        }
        (askedFor, IsAwaited) = (stab_name, true);
        AskAnew();
    }

    /// <summary>For the page that the player wants to see, as it is by now.</summary>
    public void AskAnew() => VitalSend(new GetActTemplateInfoReq { tab_name = askedFor });

    public void SendDrawActTemplateRewardReq(string stractivity_id) =>
        VitalSend(new DrawActTemplateRewardReq { activity_id = stractivity_id });

    public int TimesExchanged(ActTemplateTasks offer) =>
        GetActTemplateInfoRes?.completion_action.exchange_records.Find(record => record.id == offer.id)?.num ?? 0;

    public override void Release()
    {
        (m_ActTemplatePush, GetActTemplateInfoRes) = (null, null);
        M_dicActTemplateRedDotsHintPush.Clear();
    }

    protected override void AddListener()
    {
        Answer<ActTemplatePush>(down =>
        {
            m_ActTemplatePush = down;
            EventDispatcher.Broadcast(Game.EventNames.HolidayEffectOpenOrClose);
            TownUI.Instance?.ControlSystemOpens(false, SystemID.UtilityAct);
            if (!down.is_open)
            {
                DynamicActivityUI.Instance?.Leave();
            }
        });
        Answer<GetActTemplateInfoRes>(down =>
        {
            GetActTemplateInfoRes = down;
            if (IsAwaited && !UIManagerControl.Instance.IsOpen("DynamicActivityUI"))
            {
                DynamicActivityUI.OpenView();
            }
            IsAwaited = false;
            EventDispatcher.Broadcast(EventNames.GetActTemplateInfoRes);
        });
        Answer<DrawActTemplateRewardRes>(OnDrawActTemplateRewardRes);
        Answer<ActTemplateRedDotsHintPush>(down =>
        {
            down.tabs.ForEach(page => M_dicActTemplateRedDotsHintPush[page.name] = page);
            TownUI.Instance?.SetDynamicActRedPoint(HasRedDot);
            EventDispatcher.Broadcast(EventNames.ActTemplateRedDotsHintPush);
        });
    }

    /// <summary>An exchange can be made again until its limit is reached.</summary>
    private void OnDrawActTemplateRewardRes(DrawActTemplateRewardRes down)
    {
        if (GetActTemplateInfoRes is not { } info)
        {
            return;
        }

        info.completion_action = down.completion_action;
        if (info.tasks.Find(task => task.id == down.activity_id) is { } claimed)
        {
            var limit = claimed.conditions.Find(static condition => condition.name == Limit)?.num;
            if (limit is null || limit == TimesExchanged(claimed))
            {
                claimed.status = (int)StageState.Claimed;
            }
            Toast.Show(limit is null ? TakenText : ExchangedText);
        }
        EventDispatcher.Broadcast(EventNames.GetActTemplateInfoRes);
    }
}
