using Game;
using GameData;
using Package;
using Action = System.Action;
using STEP = Package.UpdateAcInfo.AcStep.STEP;

namespace ViewGallery;

internal sealed class UpdateSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["DialogUpdateUI"] = static () =>
        {
            DialogUpdateUIViewModel.Instance.ShowAsOKCancel();
            DialogUpdateUIViewModel.Instance.Enabled = false; // it would see at once that there is nothing to download
        },
        ["UpdateGiftUI"] = static () =>
        {
            Game.Tests.Tables.Fill(Enumerable.Range(1, 4).Select(id => new ResourceSplit { ID = id, LvLimit = id * 10, SizeMbit = 30 * id }).ToArray());
            Game.Tests.Tables.Fill(Gift(11, 2), Gift(12, 3), Gift(13, 4));
            var push = new UpdateAwardPush();
            push.ac.AddRange([new() { acId = 11, status = STEP.Finish }, new() { acId = 12, status = STEP.Start }, new() { acId = 13, status = STEP.Ready }]);
            OperateActivityManager.Instance.OnUpdateAwardPush(push);
            UIManagerControl.Instance.OpenUI("UpdateGiftUI");
        },
    };

    private static GengXinYouLi Gift(int id, int package) => new() { Id = id, FinishPar = package, ItemId = { 1, 2 }, ItemNum = { 1000, 20 } };
}
