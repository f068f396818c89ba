using GameData;
using Package;

namespace Game;

/// <summary>What came of a gang fight. It goes by itself, and takes the winner along.</summary>
public class GangFightSettle : UIBase<GangFightSettle>
{
    private const int WinsText = 510108;

    /// <summary>Rows of victories from here on are worth a word when they end.</summary>
    private const int Streak = 2;

    // Milliseconds, and seconds.
    private const uint Stay = 4000;
    private const float FadeTime = 0.5f;

    private static readonly string[] Sides = ["Left", "Right"];
    private static readonly string[] Grounds = ["ImageBG", "ImageTitleBG", "ImageWinBG"];

    private readonly List<Transform> rewardItemsList = [];

    public void ShowAnimate(bool isWin)
    {
        Fade(0, 1, static () => { });
        InstanceManager.After((int)Stay, () => Fade(1, 0, () =>
        {
            Show(false);
            if (isWin)
            {
                GangFightManager.Instance.SendExitFromGangFightFieldReq();
            }
        }));
    }

    public void RefreshUI(GangFightBattleResult? result)
    {
        if (result == null || EntityWorld.Instance.EntSelf is not { } self)
        {
            return;
        }
        ShowHead("Left", self.FixModelID);
        ShowHead("Right", GangFightManager.Instance.gangFightMatchRoleSummary?.modelId ?? EntityWorld.Instance.GetEntityByID(result.toRoleId)?.FixModelID ?? 0);
        SetRewardItems(result.reward, result.rewardExt);
        SetText("TextNameLeft", self.Name);
        SetText("TextNameRight", result.toName);
        SetText("TextNumLeft", result.fromCurrCombatWinCount + Words.Of(WinsText));
        SetText("TextNumRight", result.toCurrCombatWinCount + Words.Of(WinsText));

        var (isWon, isLost, isNobodys) = (result.winnerId == self.ID, result.winnerId != self.ID && result.winnerId != 0, result.winnerId == 0);
        ResultSign.Sound(isWon ? InstanceResultType.Win : isLost ? InstanceResultType.Lose : InstanceResultType.TimesUp);
        ShowLook(isWon);
        ShowPart("ImageDefeatLeft", isLost);
        ShowPart("ImageDefeatRight", isWon);
        ShowPart("ImageWinsDefeatLeft", !isWon && result.fromLastCombatWinCount >= Streak);
        ShowPart("ImageWinsDefeatRight", !isLost && result.toLastCombatWinCount >= Streak);
        ShowPart("TextAllLose", isNobodys);
        ShowPart("TextSelfLose", isLost);
        ShowPart("LoseDerc", isLost);
    }

    protected override void InitUI()
    {
        base.InitUI();
        rewardItemsList.AddRange([FindTransform("Reward1"), FindTransform("Reward2"), FindTransform("Reward3")]);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsLastSibling();
    }

    private void Fade(float from, float to, Action then) => GetComponent<BaseTweenAlphaBaseTime>()!.TweenAlpha(from, to, 0, FadeTime, then);

    private void ShowHead(string side, int model)
    {
        if (GameTables.Instance.Row<AvatarModel>(model) is { } row)
        {
            ResourceManager.SetSprite(FindComponent<Image>("ImageHead" + side), GameDataUtils.GetIcon(row.icon));
        }
    }

    private void ShowLook(bool isWon)
    {
        foreach (var part in new[] { "WinDerc", "ImageWin", "Reward" })
        {
            ShowPart(part, isWon);
        }
        foreach (var part in new[] { "ImageLose", "Lose" })
        {
            ShowPart(part, !isWon);
        }
        foreach (var (side, ground) in Sides.SelectMany(static side => Grounds.Select(ground => (side, ground))))
        {
            ShowPart($"{ground}Win{side}", isWon);
            ShowPart($"{ground}Lose{side}", !isWon);
        }
    }

    /// <summary>The extra ones stand at the places of those that they add to.</summary>
    private void SetRewardItems(List<ItemBriefInfo> rewardItems, List<ItemBriefInfo> rewardItemsExt)
    {
        for (var i = 0; i < rewardItemsList.Count; i++)
        {
            var slot = rewardItemsList[i];
            slot.SceneObject.SetActive(i < rewardItems.Count);
            if (i < rewardItems.Count)
            {
                slot.Find("TextReward")!.GetComponent<Text>()!.Content = $"{rewardItems[i].count + (rewardItemsExt.ElementAtOrDefault(i)?.count ?? 0)}";
                ResourceManager.SetSprite(slot.Find("ImageReward")!.GetComponent<Image>()!, GameDataUtils.GetItemIcon(rewardItems[i].cfgId));
            }
        }
    }
}
