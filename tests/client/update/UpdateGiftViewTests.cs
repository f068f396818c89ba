/*
 * Tests the window that lists gift packages, with no server behind it. Push hands status messages
 * straight to OperateActivityManager, and the open window has to follow them. The tables tie
 * activities 11, 12 and 13 to packages 2, 3 and 4, and the test checks that a later package can't
 * overtake an earlier one.
 */
using GameData;
using Package;
using STEP = Package.UpdateAcInfo.AcStep.STEP;

namespace Game.Tests;

public sealed class UpdateGiftViewTests : IDisposable
{
    private readonly BundleFixture content = new BundleFixture().AddViews("update/UpdateGiftUI").AddViews("common/messages");
    private readonly TestDialogs dialogs = new();

    public UpdateGiftViewTests()
    {
        content.Start();
        // The packet registry is static, so it is filled just when nothing has registered before
        // in this process.
        if (GamePackets.SendPackets.Count == 0)
        {
            GamePackets.Register();
        }
        NetworkService.Instance.Init();
        Tables.Fill(Enumerable.Range(1, 4).Select(id => new ResourceSplit { ID = id, LvLimit = id * 10, SizeMbit = 3 }).ToArray());
        Tables.Fill(new GengXinYouLi { Id = 11, FinishPar = 2 }, new GengXinYouLi { Id = 12, FinishPar = 3 }, new GengXinYouLi { Id = 13, FinishPar = 4 });
    }

    public void Dispose()
    {
        Device.Network = NetworkKind.LocalArea;
        Downloader.Instance.Stop();
        NetworkService.Instance.Release();
        content.Dispose();
    }

    [Fact]
    public void PackagesComeOneAfterAnother()
    {
        // While 11 is loading, the button of 12 is off. The window may also show another status
        // than the one pushed: 13 arrives as Finish and appears as Ready.
        Push((11, STEP.Start), (12, STEP.Ready), (13, STEP.Finish));
        var view = (UpdateGiftUI)UIManagerControl.Instance.OpenUI("UpdateGiftUI");
        view.Dialogs = dialogs;
        Assert.False(view.GetItemById(12).BtnStart.Interactable);
        Assert.Equal(STEP.Ready, view.GetItemById(13).Status);

        Push((11, STEP.Ready));
        Assert.True(view.GetItemById(12).BtnStart.Interactable);
        // The button is on again, but 11 still comes first, so pressing it leaves 12 at Ready.
        Click(view, 12, "BtnStart");
        Assert.Equal(STEP.Ready, view.GetItemById(12).Status);

        // On mobile data the start waits for the player's consent: the status changes from Ready
        // to Start when the dialog button is pressed.
        Device.Network = NetworkKind.Carrier;
        Click(view, 11, "BtnStart");
        Assert.Equal(STEP.Ready, view.GetItemById(11).Status);
        dialogs.Press(500011);
        Assert.Equal(STEP.Start, view.GetItemById(11).Status);

        // Progress comes in kilobytes: 1536 / 1024 gives 1.50MB, and 1536 / 3072 fills half the
        // bar.
        EventDispatcher.Broadcast(EventNames.UpdateDownloadProgress, 11, 1536f, 3072f);
        Assert.Equal("1.50MB/3.00MB", view.GetItemById(11).FindComponent<Text>("txProgress").Content);
        Assert.Equal(0.5f, view.GetItemById(11).FindComponent<Image>("Fill").FillAmount);
    }

    private static void Push(params (int Id, STEP Step)[] infos)
    {
        var push = new UpdateAwardPush();
        push.ac.AddRange(infos.Select(info => new UpdateAcInfo { acId = info.Id, status = info.Step }));
        OperateActivityManager.Instance.OnUpdateAwardPush(push);
    }

    private static void Click(UpdateGiftUI view, int activity, string button)
    {
        var control = view.GetItemById(activity).FindComponent<ButtonCustom>(button);
        control.onClickCustom(control.SceneObject);
    }
}
