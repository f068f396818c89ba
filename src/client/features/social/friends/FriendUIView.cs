using Names = Game.FriendUIViewModel.Names;

namespace Game;

public class FriendUIView : UIBase<FriendUIView>
{
    /// <summary>Seconds until others can be proposed.</summary>
    private const float ExchangeTime = 3;

    private const int Proposals = 6;
    private const float RowSpacing = 98;
    private const int SearchTitle = 502048;
    private const int SearchButton = 502050;
    private const int WriteAName = 502066;

    private Image mRefreshButtonFg;
    private float mDeltaTime = ExchangeTime;

    /// <summary>Those who were found push them down.</summary>
    public void UpdateRecommendsPanelPosition(bool isDown)
    {
        FindComponent<RectTransform>("FriendRecommendsUI").OffsetMax = new Vector2(0, isDown ? -FoundHeight : 0);
    }

    private float FoundHeight => FindComponent<RectTransform>("FriendFindsScroll").Size.Y;

    protected override void InitUI()
    {
        base.InitUI();
        mRefreshButtonFg = FindComponent<Image>("BtnExchangeBg");
        On("BtnExchange", OnClickExchange);
        var search = FindTransform("SearchFriend").GetComponent<InputUnitViewModel>()!;
        search.Title = Words.Of(SearchTitle);
        search.BtnText = Words.Of(SearchButton);
        search.Action2Callback = () => Search(search.Input?.Trim() ?? "");
    }

    protected override void DataBinding()
    {
        BindList("ButtonToggles", "FriendTab", Names.Attr_SubChannels);
        BindRows("FriendListScroll", Names.Attr_FriendInfoUnits);
        BindRows("FriendFindsScroll", Names.Attr_FriendInfoFinds);
        BindRows("FriendRecommendsScroll", Names.Attr_FriendRecommends);
        BindVisible("FriendInfosUI", Names.Attr_FriendInfosUIVisibility);
        BindVisible("FriendFindsUI", Names.Attr_FriendFindsUIVisibility);
        BindVisible("FriendRecommendsUI", Names.Attr_FriendRecommendsUIVisibility);
        BindVisible("FriendTip", Names.Attr_ShowFriendTip);
        BindText("FriendTip", Names.Attr_FriendTip);
        BindText("FriendNum", Names.Attr_FriendNum);
    }

    protected override void UpdateDataUI()
    {
        FriendManager.Instance.SendRefreshBuddyInfo();
        FriendManager.Instance.SendRecommendsInfo(Proposals);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        EventDispatcher.Broadcast(UIManagerControl.EventNames.HidePopButtonsAdjustUI);
    }

    protected override void Update()
    {
        if (mDeltaTime < ExchangeTime)
        {
            mDeltaTime += FrameClock.DeltaTime;
            mRefreshButtonFg.FillAmount = Math.Min(1, mDeltaTime / ExchangeTime);
        }
    }

    private static void Search(string name)
    {
        if (name.Length == 0)
        {
            FloatTextAddManager.Instance.AddFloatText(Words.Of(WriteAName), Color.White);
            return;
        }
        FriendManager.Instance.SendLookUpBuddyInfo(name);
    }

    private void BindRows(string list, string member)
    {
        var rows = Bind<ListViewBinder>(list);
        rows.PrefabName = nameof(FriendInfoUnit);
        rows.m_spacing = RowSpacing;
        rows.SourceBinding.MemberName = member;
    }

    private void OnClickExchange()
    {
        if (mDeltaTime >= ExchangeTime)
        {
            mDeltaTime = 0;
            FriendUIViewModel.Instance?.RandomShowRecommendsFriends();
        }
    }
}
