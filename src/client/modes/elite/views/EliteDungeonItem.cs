using GameData;

namespace Game;

/// <summary>An elite of an arena, with the step of its easiest grade.</summary>
public class EliteDungeonItem : BaseUIBehaviour
{
    private const string Digits = "duanshu_";
    private const int NoDataText = 530356;
    private const int LevelText = 505029;
    private const int TaskText = 530035;
    private const int AnyTaskText = 530036;

    private EliteDataInfo? dataInfo;
    private int challengeLv;

    public void RefreshUI(EliteDataInfo info)
    {
        dataInfo = info;
        if (DataReader<JingYingFuBenPeiZhi>.Get(info.cfgIDList[0]) is not { } easiest)
        {
            return;
        }
        challengeLv = easiest.level;
        ResourceManager.SetSprite(FindComponent<Image>("BossIcon"), GameDataUtils.GetIcon(info.BossIconID));
        FindComponent<Text>("bossName").Content = Words.Of(info.BossID);
        UIUtils.ShowImageText(FindTransform("stepImg"), easiest.step, Digits);
        var isClosed = !info.isOpen || EntityWorld.Instance.EntSelf?.Lv < challengeLv;
        ShowPart("CloseMask", isClosed);
        ShowPart("Step", !isClosed);
        FindComponent<Text>("NotOpenText1").Content = string.Concat(new[] { 506011, 508009, 510022 }.Select(id => Words.Of(id))) + "\nLV：" + challengeLv;
    }

    protected override void InitUI()
    {
        base.InitUI();
        GetComponent<ButtonCustom>()!.onClickCustom = _ => OnClickOpenDetail();
    }

    private void OnClickOpenDetail()
    {
        if (EntityWorld.Instance.EntSelf?.Lv < challengeLv)
        {
            Toast.Show(LevelText, challengeLv);
        }
        else if (dataInfo == null)
        {
            Toast.Show(NoDataText);
        }
        else if (dataInfo.isOpen)
        {
            EliteInstanceDetailUI.Open(dataInfo);
        }
        else if (dataInfo.TaskID > 0 && !MainTaskManager.Instance.IsFinishedTask(dataInfo.TaskID))
        {
            Toast.Show(DataReader<RenWuPeiZhi>.Get(dataInfo.TaskID) is { } task
                ? Words.Of(TaskText, Words.Of(task.dramaIntroduce))
                : Words.Of(AnyTaskText));
        }
    }
}
