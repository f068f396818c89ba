using GameData;
using Package;

namespace Game;

/// <summary>The lucky wheel: its prizes, the ways to pay for a turn, and boxes for those who turn often.</summary>
public class LuckyWheelUI : UIBase<LuckyWheelUI>
{
    private const int Title = 110049;
    private const int WheelCount = 12;
    private const int BoxCount = 4;
    private const uint DELAY = 75;
    private const uint RestTime = 500;
    private const int BuyText = 787536;
    private const int TurnText = 787539;
    private const int FreeText = 621061;
    private const int GotText = 530370;
    private const int InsideText = 513163;

    // Effects of a box: the lid goes up, light comes out, it lies open.
    private const int Opening = 801;
    private const int Light = 803;
    private const int Opened = 802;
    private const int OpeningDepth = 14000;
    private const uint LongestOpening = 2500; // ms

    private readonly Queue<int> mWheelIds = [];
    private readonly List<ChouJiangDaoJu> mRewardData = [];
    private RunningLight light = null!;
    private ListPool strip = null!;
    private uint rest;

    private static LuckyWheelManager Manager => LuckyWheelManager.Instance;

    private bool IsTurning
    {
        get;
        set
        {
            field = value;
            ShowPart("BuyPanel", !value);
            ShowPart("RewardPanel", value);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        strip = FindComponent<ListPool>("RewardGrid");
        light = new RunningLight(WheelCount, DELAY, SelectItem);
        On("BtnLeft", static () => Manager.SendLuckyDrawRotaryTableReq(1));
        On("BtnRight", static () => Manager.SendLuckyDrawRotaryTableReq(2));
        for (var seat = 1; seat <= BoxCount; seat++)
        {
            var pressed = seat;
            On("Box" + seat, () => OnClickBox(pressed));
        }
    }

    protected override void AddListeners()
    {
        Listen(EventNames.LuckyWheelInfoNty, RefreshOrClose);
        Listen<List<int>>(EventNames.LuckyWheelRotaryRes, OnRotaryWheelRes);
        Listen<int>(EventNames.LuckyWheelGetBoxRes, OpenBox);
        Listen(TimeManagerEvent.UnscaleSecondPast, ShowTime);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        IsTurning = false;
        SelectItem(light.At);
        RefreshAllUI();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        light.Stop();
        TimerHeap.DelTimer(rest);
        mWheelIds.Clear();
    }

    /// <summary>When its days are over it goes, but never while the light runs.</summary>
    private void RefreshOrClose()
    {
        if (isVisible && !IsTurning && !Manager.IsOpen)
        {
            CloseAsOver();
            return;
        }
        RefreshAllUI();
    }

    private void RefreshAllUI()
    {
        if (!isVisible || IsTurning || Manager.WheelInfo is not { } wheel)
        {
            return;
        }
        foreach (var slot in Manager.Slots.Where(static slot => slot.seat is >= 1 and <= WheelCount))
        {
            ItemShow.SetItem(FindTransform("Slot" + slot.seat).SceneObject, slot.items, slot.num);
        }
        foreach (var box in Manager.Boxes.Where(static box => box.seat is >= 1 and <= BoxCount))
        {
            var status = wheel.extraInfo.Find(extra => extra.idx == box.id)?.Status ?? ExtraItem.ENUM.canNotGet;
            ResourceManager.SetSprite(FindComponent<Image>("Box" + box.seat), ResourceManager.GetIconSprite("dailytask_icon_bag" + (2 * box.seat - (status == ExtraItem.ENUM.hasGet ? 0 : 1))));
            SetText("BoxText" + box.seat, box.numericalValue + Words.Of(530368));
            ShowPart("BoxGlow" + box.seat, status == ExtraItem.ENUM.canGet);
            ShowPart("BoxPoint" + box.seat, status == ExtraItem.ENUM.canGet);
        }
        ShowButtons(wheel);
        SetText("txCount", $"{Math.Min(wheel.playCount, wheel.maxLotteryCount)}/{wheel.maxLotteryCount}");
        SetText("txLuckyValue", wheel.luckyCount.ToString());
        FindComponent<Image>("GemProgress").FillAmount = GameTables.Instance.Row<GouMaiDaoJu>(1) is { over: > 0 } row ? (float)wheel.luckyCount / row.over : 0;
        ShowTime();
    }

    /// <summary>What is paid for is a thing; the turns come with it.</summary>
    private void ShowButtons(LuckyRotaryTableNty wheel)
    {
        var isOver = wheel.playCount >= wheel.maxLotteryCount;
        ShowPart("Buttons", !isOver);
        ShowPart("txCountFull", isOver);
        ShowPart("Right", wheel.firstPlay);
        ShowPart("LeftPrice", wheel.firstPlay);
        SetText("BtnLeftText", Words.Of(wheel.firstPlay ? BuyText : TurnText));
        ShowWay("Left", 1, !wheel.firstPlay);
        ShowWay("Right", 2, false);
    }

    private void ShowWay(string side, int type, bool isFree)
    {
        if (GameTables.Instance.Row<GouMaiDaoJu>(type) is { } row)
        {
            SetText($"tx{side}Price", row.diamond.ToString());
            SetText($"tx{side}ItemName", isFree ? Words.Of(FreeText) : Words.Of(1007009, GameDataUtils.GetItemName(row.items, false), row.pay));
            SetText($"tx{side}Tips", Words.Of(row.gift > 1 ? 1011033 : 1011034, row.gift));
        }
    }

    private void ShowTime()
    {
        var left = (Manager.WheelInfo?.endTime ?? 0) - TimeManager.Instance.PreciseServerSecond;
        SetText("txTime", left > 0 ? Words.Of(1007013, TimeConverter.GetTime(left, TimeFormat.HHMMSS)) : "");
    }

    private void OnRotaryWheelRes(List<int> seats)
    {
        if (!isVisible)
        {
            return;
        }
        IsTurning = true;
        mRewardData.Clear();
        mWheelIds.Clear();
        seats.ForEach(mWheelIds.Enqueue);
        strip.Create(0, static _ => { });
        TimerHeap.DelTimer(rest);
        StartRotaryWheel();
    }

    private void StartRotaryWheel()
    {
        if (mWheelIds.Count == 0)
        {
            rest = TimerHeap.AddTimer(RestTime, 0, ShowRewards);
            return;
        }
        var seat = mWheelIds.Dequeue();
        light.Run(seat - 1, () =>
        {
            mRewardData.AddRange(Manager.Slots.Where(slot => slot.seat == seat).Take(1));
            strip.Create(mRewardData.Count, place => strip.GetItemComponent<RewardItem>(place).SetRewardItem(mRewardData[place].items, mRewardData[place].num));
            StartRotaryWheel();
        });
    }

    private void ShowRewards()
    {
        IsTurning = false;
        LuckyWheelRewardUI.Open(mRewardData);
        RefreshOrClose();
    }

    private void SelectItem(int index)
    {
        for (var seat = 1; seat <= WheelCount; seat++)
        {
            ShowPart("Select" + seat, seat == index + 1);
        }
    }

    private void OnClickBox(int seat)
    {
        if (Manager.Boxes.FirstOrDefault(box => box.seat == seat) is not { } box)
        {
            return;
        }
        if (Manager.WheelInfo?.extraInfo.Find(extra => extra.idx == box.id)?.Status == ExtraItem.ENUM.canGet)
        {
            Manager.SendOpenRotaryTableRewardReq(box.id);
        }
        else
        {
            ShowBox(box, InsideText);
        }
    }

    private void OpenBox(int id)
    {
        if (!isVisible)
        {
            return;
        }
        FXSpineManager.Instance.PlaySpine(Light, Transform, prefabName, OpeningDepth + 1);
        PlayThen(Opening, Transform, OpeningDepth, LongestOpening, () =>
        {
            FXSpineManager.Instance.PlaySpine(Opened, Transform, prefabName, OpeningDepth);
            ShowBox(Manager.Boxes.FirstOrDefault(box => box.id == id), GotText);
        });
    }

    private static void ShowBox(EWaiJiangLi? box, int title)
    {
        var inside = (box?.reward ?? []).SelectMany(static rule => Rules.DropRules.LinesFor(
            GameTables.Instance, rule, EntityWorld.Instance.EntSelf?.Lv ?? 1, EntityWorld.Instance.EntSelf?.TypeID ?? 0))
            .Where(static line => line.IsItem).Select(static line => new ItemBriefInfo { cfgId = line.Row.goodsId, count = line.Row.minNum }).ToList();
        if (inside.Count > 0)
        {
            RewardUI.OpenRewardUI(inside, title: Words.Of(title));
        }
    }
}
