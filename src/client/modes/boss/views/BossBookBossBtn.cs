using GameData;

namespace Game;

/// <summary>A boss of the book's page, and how long it stays away.</summary>
public class BossBookBossBtn : BaseUIBehaviour
{
    private const int StepText = 517516;
    private const int OutText = 517515;

    private int bossId;
    private TimeCountDown? rest;

    public void UpdateBtn(int boss, Action pressed)
    {
        FindComponent<ButtonCustom>("BtnBoss").onClickCustom = _ => pressed();
        if (boss == bossId)
        {
            return;
        }
        if (GameTables.Instance.Row<BossBiaoQian>(boss) is { } row)
        {
            SetText("TextName", Words.Of(row.nameId));
            SetText("TextLevel", row.step + Words.Of(StepText));
            ResourceManager.SetSprite(FindComponent<Image>("ImageBoss"), GameDataUtils.GetIcon(row.icon));
        }
        bossId = boss;
        UpdateTime(); // the server may have told it before this cell was there
    }

    public void SetSelect(bool isSelect)
    {
        FindComponent<ButtonCustom>("BtnBoss").Enabled = !isSelect;
        ShowPart("ImageSelect", isSelect);
        FindComponent<Text>("TextName").Color = isSelect ? Color.FromBytes(255, 235, 210) : Color.FromBytes(194, 171, 107);
        FindComponent<CanvasGroup>("ImageBoss").Alpha = isSelect ? 1 : 0.7f;
        FindTransform("PanelBtn").LocalScale = Vector3.One * (isSelect ? 1 : 0.8f);
    }

    protected override void AddListeners()
    {
        Listen<List<int>>(EventNames.BossBookPageUpdate, ids =>
        {
            if (ids.Contains(bossId))
            {
                UpdateTime();
            }
        });
        Listen<int>(EventNames.BossBookItemUpdate, id =>
        {
            if (id == bossId)
            {
                UpdateTime();
            }
        });
    }

    protected override void OnDisable()
    {
        StopRest();
        base.OnDisable();
    }

    private void UpdateTime()
    {
        StopRest();
        if (BossBookManager.Instance.GetBossItemInfo(bossId) is not { } boss)
        {
            return;
        }
        var seconds = boss.nextRefreshSec - TimeManager.Instance.PreciseServerSecond;
        if (boss.survivalBossCount > 0 || seconds <= 0 || !SceneObject.ActiveInHierarchy)
        {
            SetText("TextTime", boss.survivalBossCount > 0 ? Words.Of(OutText) : "");
            return;
        }
        rest = new TimeCountDown(seconds, TimeFormat.HHMMSS, ShowRest, AskAgain, true);
        ShowRest();

        void ShowRest() => SetText("TextTime", rest!.GetTime());

        void AskAgain()
        {
            StopRest();
            BossBookManager.Instance.SendGetBossLabelInfoReq(boss.bossId);
        }
    }

    private void StopRest()
    {
        rest?.Dispose();
        rest = null;
    }
}
