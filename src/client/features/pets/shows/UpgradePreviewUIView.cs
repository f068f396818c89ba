using GameData;

namespace Game;

/// <summary>What a pet will look like.</summary>
public class UpgradePreviewUIView : UIBase<UpgradePreviewUIView>
{
    private const int AwakeningText = 296610102;

    private static readonly int[] StarTexts = [400006, 400007, 400008];
    private static readonly int[] Stars = [1, 3, 5];

    public enum PreviewType
    {
        Upgrade = 0,
        Waken = 1,
    }

    public static void OpenUpgradePreviewUI(PreviewType previewType) =>
        (UIManagerControl.Instance.OpenUI("UpgradePreviewUI", UINodesManager.MiddleUIRoot) as UpgradePreviewUIView)?.SetType(previewType);

    public void SetType(PreviewType previewType)
    {
        var isAwakening = previewType == PreviewType.Waken;
        var row = DataReader<Pet>.Get(PetBasicUIViewModel.PetID);
        var models = isAwakening ? row?.awakenModel : row?.modelPreview;
        for (var i = 0; i < Stars.Length; i++)
        {
            SetText($"PreviewName{i + 1}", isAwakening ? Words.Of(AwakeningText, Stars[i]) : Words.Of(StarTexts[i]));
            if (models?.Count > i)
            {
                FindComponent<PetTaskResultModel>($"Preview0{i + 1}").SetModel(models[i]);
            }
        }
    }
}
