using GameData;

namespace Game;

/// <summary>A chest of the daily tasks. It previews what it holds until today's activity opens it.</summary>
public class BoxItem : Behaviour
{
    private const string SpriteName = "dailytask_icon_bag";
    private const int FullFX = 805;
    private const int OpeningFX = 801;
    private const int OpenedFX = 802;
    private const int LightFX = 803;
    private const int FullDepth = 2001;
    private const int OpeningDepth = 14000;
    private const uint LongestOpening = 3000; // ms
    private const int PreviewTitle = 513163;
    private const int RewardTitle = 513164;
    private const int NotYetText = 530225;
    private const int OpenedText = 530224;

    /// <summary>Takes the presses.</summary>
    public Image BoxIcon;

    /// <summary>How much activity it takes.</summary>
    public Text num;

    private HuoYueDuJiangLi mData;
    private int fullFx;
    private bool playfxing;

    private bool IsOpened => DailyTaskManager.Instance.getActivityIds.Contains(mData.id);

    private bool IsFull => DailyTaskManager.Instance.IsChestFull(mData);

    public void SetData(HuoYueDuJiangLi data)
    {
        mData = data;
        num.Content = $"{data.numericalValue}";
        // Each chest has two pictures: closed and emptied.
        ResourceManager.SetIconSprite(BoxIcon, SpriteName + ((2 * data.id) - (IsOpened ? 200 : 201)));
        BoxIcon.GetComponent<ButtonCustom>()!.onClickCustom = _ => OnClickBox();
        if (IsFull)
        {
            fullFx = FXSpineManager.Instance.ReplaySpine(fullFx, FullFX, BoxIcon.Transform, "DailyTaskUI", FullDepth);
        }
        else
        {
            FXSpineManager.Instance.DeleteSpine(fullFx, true);
            fullFx = 0;
        }
    }

    public void OnClickBox()
    {
        if (IsOpened)
        {
            Toast.Show(OpenedText);
        }
        else if (!IsFull)
        {
            ShowRewards(PreviewTitle, false, static () => Toast.Show(NotYetText));
        }
        else if (!playfxing)
        {
            PlayOpening();
        }
    }

    protected override void OnDisable() => playfxing = false;

    private void PlayOpening()
    {
        playfxing = true;
        var mask = GetComponentInParent<DailyTaskUI>()!.FxMask;
        mask.SceneObject.SetActive(true);
        FXSpineManager.Instance.PlaySpine(LightFX, mask, "DailyTaskUI", OpeningDepth + 1);
        FXSpineManager.Instance.PlaySpineThen(OpeningFX, mask, "DailyTaskUI", OpeningDepth, LongestOpening, () =>
        {
            mask.SceneObject.SetActive(false);
            if (playfxing)
            {
                playfxing = false;
                FXSpineManager.Instance.PlaySpine(OpenedFX, UINodesManager.MiddleUIRoot, "DailyTaskUI", OpeningDepth);
                ShowRewards(RewardTitle, true, () => DailyTaskManager.Instance.SendActivity(mData.id));
            }
        });
    }

    private void ShowRewards(int title, bool isFull, Action collect)
    {
        var rewards = mData.reward.SelectMany(static rule => DropUtil.GetDropGoodsByDropID(rule)).ToList();
        (LinkNavigationManager.OpenRewardUI(UINodesManager.TopUIRoot) as RewardUI)?.SetRewardItem(Words.Of(title), rewards, isFull, isFull, collect);
    }
}
