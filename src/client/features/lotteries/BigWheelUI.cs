using Package;

namespace Game;

/// <summary>The big wheel with its eight prizes. The last one can be exchanged.</summary>
public class BigWheelUI : UIBase<BigWheelUI>
{
    private const int WheelCount = 8;
    private const uint DELAY = 100;
    private const int WonFX = 5004;
    private const uint WonTime = 900;
    private const int Depth = 2001;
    private const int OverText = 295600301;
    private const int WonText = 200100103;

    private RunningLight light = null!;
    private ChoiceList<BigWheelChangeItem, BigWheelInfoRes.ItemInfo> candidates = null!;
    private bool isTurning;

    private static BigWheelManager Manager => BigWheelManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        light = new RunningLight(WheelCount, DELAY, SelectItem);
        candidates = new(FindComponent<ListPool>("ChangeList"), static (cell, prize) => cell.UpdateItem(prize), static _ => { });
        On("BtnBuy", OnBuyItemClick);
        On("BtnChange", () => ShowChangePanel(true));
        On("CloseChangeBtn", () => ShowChangePanel(false));
        OnSingle("BtnConfirm", () =>
        {
            ShowChangePanel(false);
            if (candidates.Chosen is { } prize)
            {
                Manager.SendBigWheelChangeTableReq(prize.id);
            }
        });
    }

    protected override void AddListeners()
    {
        Listen(EventNames.BigWheelInfoNty, RefreshOrClose);
        Listen(EventNames.OnUpdateGoods, RefreshAllUI);
        Listen<int>(EventNames.BigWheelTableRes, Turn);
    }

    protected override void UpdateDataUI()
    {
        isTurning = false;
        ShowChangePanel(false);
        SelectItem(light.At);
        RefreshAllUI();
        Manager.SendBigWheelTableReq(); // who left while the light ran hasn't seen what he won
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        light.Stop();
    }

    /// <summary>When its days are over it goes, but never while the light runs.</summary>
    private void RefreshOrClose()
    {
        if (isVisible && !isTurning && Manager.BigWheelInfo is { isOpen: false })
        {
            CloseAsOver();
            return;
        }
        RefreshAllUI();
    }

    private void RefreshAllUI()
    {
        if (!isVisible || isTurning || Manager.BigWheelInfo is not { items.Count: > 0 } wheel)
        {
            return;
        }
        var around = Manager.Around;
        for (var place = 0; place < Math.Min(WheelCount, around.Count); place++)
        {
            ItemShow.SetItem(FindTransform("Prize" + place).SceneObject, around[place].reward, around[place].num, true);
            ShowPart("Got" + place, around[place].hasGet);
        }
        ResourceManager.SetSprite(FindComponent<Image>("SuperArt"), GameDataUtils.GetItemIcon(around[^1].reward));
        SetText("txtNum", ItemCost.Text(BigWheelManager.Cost, wheel.costitemnum));
        ResourceManager.SetSprite(FindComponent<Image>("CostIcon"), GameDataUtils.GetItemIcon(BigWheelManager.Cost));
        SetText("DateStartText", Words.Of(201305063, DateOf(wheel.starttime)));
        SetText("DateEndText", Words.Of(201305064, DateOf(wheel.endtime)));
        Enable("BtnChange", Manager.GetChangeItems().Count > 0);
    }

    private static string DateOf(uint time) => TimeManager.Instance.CalculateLocalServerTimeBySecond((int)time).ToString("yyyy-MM-dd HH:mm");

    private void OnBuyItemClick()
    {
        if (Manager.IsAllGetReward())
        {
            Toast.Show(OverText);
        }
        else if (!isTurning && Manager.BigWheelInfo is { } wheel && ItemCost.CanPay((BigWheelManager.Cost, wheel.costitemnum)))
        {
            Manager.SendBigWheelLotteryTableReq();
        }
    }

    private void Turn(int place)
    {
        if (!isVisible || place < 0)
        {
            return;
        }
        isTurning = true;
        light.Run(place, () => PlayThen(WonFX, FindTransform("Prize" + place), Depth, WonTime, () =>
        {
            isTurning = false;
            if (Manager.Around.ElementAtOrDefault(place) is { } prize)
            {
                RewardUI.OpenRewardUI([new ItemBriefInfo { cfgId = prize.reward, count = prize.num }], UINodesManager.TopUIRoot, Words.Of(WonText));
            }
            Manager.SendBigWheelTableReq();
        }));
    }

    private void SelectItem(int index)
    {
        for (var place = 0; place < WheelCount; place++)
        {
            ShowPart("Lamp" + place, place == index);
        }
    }

    private void ShowChangePanel(bool isOn)
    {
        ShowPart("ChangePanel", isOn);
        if (isOn)
        {
            candidates.Show(Manager.GetChangeItems());
        }
    }
}

/// <summary>A prize that could stand on the wheel.</summary>
public class BigWheelChangeItem : BaseUIBehaviour, IChoice
{
    public bool Selected
    {
        set => ShowPart("Checked", value);
    }

    public void UpdateItem(BigWheelInfoRes.ItemInfo prize)
    {
        FindComponent<ItemCell>("Prize").Show(prize.reward);
        SetText("ItemNum", prize.num > 1 ? prize.num.ToString() : "");
    }
}
