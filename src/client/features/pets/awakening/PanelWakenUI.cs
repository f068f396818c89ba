/*
 * Draws the awakening of the pet in the window: its attributes, the stones it needs and the row of
 * slots. UpdateDataUI draws what is known and asks the server for more; RefreshUI either shows a
 * count at once through ShowSlots and ShowStage, or lets Fill light the slots singly on a timer.
 * Two counters tie this together: filled is the count on the screen, and animated numbers the
 * runs, so that a timer from an older run does nothing.
 */
using GameData;
using Package;

namespace Game;

/// <summary>The awakening tab: a row of slots that fill one after another, ten for each star.</summary>
public class PanelWakenUI : UIBase<PanelWakenUI>
{
    private const int SlotFX = 5007;
    private const int FullFX = 304;
    private const int FXDepth = 2001;
    private const uint SlotTime = 260;
    private const int TooYoungText = 727104;

    private readonly List<Image> slots = [];
    private Transform lines;
    /// <summary>
    /// Counts over all stars, not within the row: with ten slots, 23 is two full stars and three
    /// slots.
    /// </summary>
    private int filled;
    private int animated;
    private int fullFx;

    /// <summary>What the server says of a pet's awakening.</summary>
    public sealed record WakenData(int holdNum, List<PetAwakanAttr> attrList, int itemId, int itemNum, bool isFullStage)
    {
        public WakenData(PetAwakanInfoRes told) : this(told.holeNum, told.attr, told.itemId, told.itemNum, told.isFullStage)
        {
        }

        public WakenData(PetAwakanRes told) : this(told.holeNum, told.attr, told.itemId, told.itemNum, told.isFullStage)
        {
        }

        public int Stars => holdNum / PetGrowth.SlotsOfStar;

        public int CurrentSlot => holdNum % PetGrowth.SlotsOfStar;
    }

    /// <summary>What the first slot takes: for a pet that the player lacks, and before the server has told more.</summary>
    private static WakenData Beginning =>
        PetGrowth.SlotOf(GameTables.Instance, PetBasicUIViewModel.PetID, 1) is { } slot ? new(0, [], slot.itemId, slot.itemNum, false) : new(0, [], 0, 0, false);

    /// <summary>Lights the first ones.</summary>
    public static void SetStars(Transform? starTrans, int count)
    {
        var stars = starTrans?.Find("StarListFilled");
        for (var i = 0; i < stars?.ChildCount; i++)
        {
            stars.GetChild(i).SceneObject.SetActive(i < count);
        }
    }

    /// <param name="isInit">shows it as it is; otherwise the new slots fill one after another</param>
    public void RefreshUI(bool isInit)
    {
        var data = PetManager.Instance.PetWakenInfo ?? Beginning;
        var pet = PetManager.Instance.GetPetInfo(PetBasicUIViewModel.PetUID);
        ShowPart("Lines", data.attrList.Count > 0);
        for (var i = 0; i < lines.ChildCount; i++)
        {
            var line = lines.GetChild(i).GetComponent<PetBasicAttr>()!;
            line.SceneObject.SetActive(i < data.attrList.Count);
            if (i < data.attrList.Count)
            {
                var attr = data.attrList[i];
                // The next value is a total: 50 with 5 to add shows 55, and a full stage shows
                // none.
                line.Show(AttrUtility.GetAttrName(attr.attrType), attr.attrValue.ToString(), data.isFullStage ? "" : (attr.attrValue + attr.nextAddValue).ToString());
            }
        }
        var held = BackpackManager.Instance.OnGetGoodCount(data.itemId);
        FindComponent<ItemCell>("Stone").Show(data.itemId);
        SetText("FragmentNum", $"{held}/{data.itemNum}");
        // Holding more than needed stops at 1, and a need of 0 gives an empty bar instead of a
        // division by zero.
        FindComponent<Image>("FragmentProcess").FillAmount = data.itemNum > 0 ? Math.Min(1, (float)held / data.itemNum) : 0;
        var isGrown = pet?.star >= PetGrowth.AwakeningStar;
        SetText("TooYoung", isGrown ? "" : Words.Of(TooYoungText, PetManager.GetStarLetter(PetGrowth.AwakeningStar)));
        Enable("BtnWaken", isGrown && !data.isFullStage);
        PanelWakenUI.SetStars(PetBasicUIView.Instance?.FindTransform("StarsGroup"), data.Stars);
        // Only a higher count for a known pet is animated; an equal or lower one is drawn at once.
        if (isInit || pet == null || filled >= data.holdNum)
        {
            ShowSlots(data.holdNum);
            ShowStage(data.isFullStage);
            return;
        }
        // Nobody goes on or away before the feast that may wait at the end.
        UIStateSystem.LockOfClickInterval((uint)(data.holdNum - filled + 1) * SlotTime);
        // From 3 to 5 slots the two steps take 520, and the lock of 780 lasts one step longer.
        Fill(data.holdNum, pet);
    }

    protected override void InitUI()
    {
        base.InitUI();
        lines = FindTransform("ProperGrids");
        var row = FindTransform("SlotsNode");
        for (var i = 0; i < row.ChildCount; i++)
        {
            slots.Add(row.GetChild(i).GetComponent<Image>()!);
        }
        On("BtnPreview", static () => UpgradePreviewUIView.OpenUpgradePreviewUI(UpgradePreviewUIView.PreviewType.Waken));
        On("BtnWaken", OnBtnFastWaken);
        On("BtnObtain", static () => LinkNavigationManager.ItemNotEnoughToLink(PetManager.Instance.FragmentId, true, null, true));
    }

    protected override void UpdateDataUI()
    {
        RefreshUI(true);
        if (PetBasicUIViewModel.PetUID > 0)
        {
            PetManager.Instance.SendPetWakenInfoReq(PetBasicUIViewModel.PetUID);
        }
    }

    protected override void OnDisable()
    {
        // Makes a waiting timer void, so that no slot or feast appears once the panel is off.
        animated++;
        PlayFull(false);
        base.OnDisable();
    }

    private static void OnBtnFastWaken()
    {
        PetManager.Instance.SendPetWakenReq(PetBasicUIViewModel.PetUID);
        UIStateSystem.LockOfClickInterval(500);
    }

    private void ShowSlots(int holes)
    {
        // Ends a run that may still be under way before its slots are overwritten.
        animated++;
        filled = holes;
        for (var i = 0; i < slots.Count; i++)
        {
            // The remainder finds the current slot: with ten, 23 gives three of the first picture,
            // one of the second and six of the third; 20 begins the row anew.
            ResourceManager.SetIconSprite(slots[i], i < holes % slots.Count ? "wk_slot_1" : i == holes % slots.Count ? "wk_slot_2" : "wk_slot_3");
        }
    }

    /// <summary>A star that is full begins the row anew; every second one has a feast.</summary>
    private void Fill(int holes, PetInfo pet)
    {
        var slot = slots[filled % slots.Count];
        ResourceManager.SetIconSprite(slot, "wk_slot_1");
        FXSpineManager.Instance.PlaySpine(SlotFX, slot.Transform, prefabName, FXDepth);
        // The field filled changes only when the timer fires, so a run that is cut off can go on
        // from the last finished slot.
        var (run, next) = (++animated, filled + 1);
        TimerHeap.AddTimer(SlotTime, 0, () =>
        {
            if (run != animated || !this)
            {
                return;
            }
            // Has to come before the next Fill, which reads filled; it also raises animated, and
            // Fill then takes a number of its own.
            ShowSlots(next);
            if (next < holes)
            {
                Fill(holes, pet);
                return;
            }
            ShowStage(PetManager.Instance.PetWakenInfo is { isFullStage: true });
            // Only the last slot of a run gets here: with ten to a star, 10 opens the feast for
            // star 1, 30 for star 3, 20 none.
            if (next % PetGrowth.SlotsOfStar == 0 && next / PetGrowth.SlotsOfStar is var star && star % 2 == 1)
            {
                PetWakenUI.OpenPetWakenUI(pet.petId, star);
            }
        });
    }

    private void ShowStage(bool isFull)
    {
        ShowPart("MaxNode", isFull);
        ShowPart("WakenNode", !isFull);
        PlayFull(isFull);
        if (isFull && DataReader<Pet>.Get(PetBasicUIViewModel.PetID) is { } row)
        {
            ResourceManager.SetSprite(FindComponent<Image>("WakenPetMaxIcon"), PetManagerBase.GetSelfPetIcon2(row));
        }
    }

    private void PlayFull(bool isOn)
    {
        // Deleting first keeps a second call from leaving two effects running.
        FXSpineManager.Instance.DeleteSpine(fullFx, false);
        fullFx = isOn ? FXSpineManager.Instance.PlaySpine(FullFX, FindTransform("FXNode"), prefabName, FXDepth) : 0;
    }
}
