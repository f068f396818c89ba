using GameData;
using Package;

namespace Game;

/// <summary>The box that the chapter's stars open next.</summary>
public partial class InstanceSelectUI
{
    private const int AllOpenedText = 505077;
    private const int PreviewTitle = 513163;
    private const int RewardTitle = 513164;
    private const int NeedStarsText = 510111;

    // Effects.
    private const int Waiting = 1601;
    private const int Opening = 801;
    private const int Opened = 802;
    private const int Light = 803;

    private const int FXDepth = 2001;
    private const int OpeningDepth = 14000;

    /// <summary>Milliseconds.</summary>
    private const uint LongestOpening = 2000;

    private int fxBoxReward;

    /// <summary>It is being opened.</summary>
    private bool lockBtnBoxReward;

    private static ZhuXianZhangJiePeiZhi? CurrentRow => FindChapter(currentShowChapter, currentDungeonType);

    private static bool HasBoxToOpen(ZhuXianZhangJiePeiZhi chapter) => chapter.needStar.Exists(need => FindBox(chapter, need) is { canReceive: true, isReceived: false });

    private static ChapterAwardInfo? FindBox(ZhuXianZhangJiePeiZhi chapter, int needStar)
    {
        var boxes = BoxRewardManager.Instance;
        return boxes.m_mapChapterAwards.TryGetValue(boxes.MakeBoxRewardID(chapter.id, chapter.chapterType, needStar), out var box) ? box : null;
    }

    /// <summary>The place of the first box that isn't opened, or of the last one.</summary>
    private static int FindNext(ZhuXianZhangJiePeiZhi chapter) =>
        chapter.needStar.FindIndex(need => FindBox(chapter, need) is { isReceived: false }) is var next and >= 0 ? next : chapter.needStar.Count - 1;

    private void ShowBox()
    {
        var reward = FindTransform("Reward").SceneObject;
        reward.SetActive(currentDungeonType != DungeonType.ENUM.Team && CurrentRow is { needStar.Count: > 0 });
        FXSpineManager.Instance.DeleteSpine(fxBoxReward, true);
        fxBoxReward = 0;
        if (!reward.ActiveSelf || CurrentChapter is not { totalStar: var stars })
        {
            return;
        }
        var chapter = CurrentRow!;
        var next = chapter.needStar[FindNext(chapter)];
        var isAllOpened = FindBox(chapter, next) is { isReceived: true };
        FindTransform("BoxClosed").SceneObject.SetActive(!isAllOpened);
        FindTransform("BoxOpened").SceneObject.SetActive(isAllOpened);
        FindComponent<Text>("TextRewardNow").Content = $"{stars}/{next}";
        if (HasBoxToOpen(chapter))
        {
            fxBoxReward = FXSpineManager.Instance.PlaySpine(Waiting, FindTransform("BoxFX"), nameof(InstanceSelectUI), FXDepth);
        }
    }

    private void OnClickBtnBoxReward()
    {
        if (lockBtnBoxReward || CurrentRow is not { } chapter)
        {
            return;
        }
        var place = FindNext(chapter);
        var need = chapter.needStar[place];
        switch (FindBox(chapter, need))
        {
            case null or { isReceived: true }:
                Toast.Show(AllOpenedText);
                break;
            case { canReceive: true, chapterAwardId: var box }:
                OpenBox(() => ShowReward(UINodesManager.MiddleUIRoot, RewardTitle, chapter, place, true, () => BoxRewardManager.Instance.SendReceiveAwardReq(box)));
                break;
            default:
                ShowReward(UINodesManager.TopUIRoot, PreviewTitle, chapter, place, false, () =>
                    Toast.Show(Words.Of(NeedStarsText).Replace("{s1}", need.ToString())));
                break;
        }
    }

    private void OpenBox(Action opened)
    {
        lockBtnBoxReward = true;
        FXSpineManager.Instance.PlaySpine(Light, UINodesManager.MiddleUIRoot, nameof(InstanceSelectUI), OpeningDepth);
        PlayThen(Opening, UINodesManager.MiddleUIRoot, OpeningDepth, LongestOpening, () =>
        {
            lockBtnBoxReward = false;
            FXSpineManager.Instance.PlaySpine(Opened, UINodesManager.MiddleUIRoot, nameof(InstanceSelectUI), OpeningDepth);
            opened();
        });
    }

    /// <param name="place">of the box in its chapter</param>
    private static void ShowReward(Transform root, int title, ZhuXianZhangJiePeiZhi chapter, int place, bool canTake, Action onTake)
    {
        if (LinkNavigationManager.OpenRewardUI(root) is RewardUI view)
        {
            view.SetRewardItem(
                Words.Of(title),
                [.. chapter.rewardItem[place].value.Split(',').Select(int.Parse)],
                [.. chapter.rewardNum[place].value.Split(',').Select(long.Parse)],
                canTake,
                canTake,
                onTake);
        }
    }
}
