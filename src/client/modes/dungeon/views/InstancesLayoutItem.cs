using GameData;

namespace Game;

/// <summary>A stage in the row of its chapter.</summary>
public class InstancesLayoutItem : BaseUIBehaviour
{
    private const int StageText = 505085;
    private const int MostStars = 3;

    public int instanceID { get; private set; }

    /// <param name="instanceIndex">its place in the row, from 0</param>
    public void RefreshUI(ZhuXianPeiZhi stage, bool isLock, int instanceIndex, int starNum, Action<int> onClick)
    {
        instanceID = stage.id;
        SceneObject.Name = stage.id.ToString();
        ResourceManager.SetSprite(FindComponent<Image>("ImageIcon"), GameDataUtils.GetIcon(stage.icon));
        FindComponent<Text>("Name").Content = Words.Of(stage.name);
        FindComponent<Text>("Number").Content = Words.Of(StageText) + (instanceIndex + 1);
        FindTransform("Boss").SceneObject.SetActive(stage.bossInstanceBoss == 1);
        FindTransform("Locked").SceneObject.SetActive(isLock);
        FindTransform("Stars").SceneObject.SetActive(!isLock);
        FindTransform("Task").SceneObject.SetActive(MainTaskManager.Instance.IsGoingTask(stage.id));
        for (var star = 1; star <= MostStars; star++)
        {
            FindTransform($"ImageStar{star}_2").SceneObject.SetActive(star <= starNum);
        }
        GetComponent<ButtonCustom>()!.onClickCustom = _ => onClick(instanceID);
    }
}
