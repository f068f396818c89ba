/*
 * Takes a rewarded download from the server's list to the installed file, with a practice server
 * as both game server and web host. The constructor ties activity 11 to package 2 and points the
 * client's resource address at that server. The test then downloads, claims the reward and
 * finishes the updates, waiting after login, download and claim until the client's lists show the
 * result.
 */
using GameData;
using Practice;
using STEP = Package.UpdateAcInfo.AcStep.STEP;

namespace Game.Tests;

public sealed class UpdateGiftTests : IDisposable
{
    private const int Activity = 11;
    private const int PackageId = 2;

    private readonly TestPhone phone = new();
    private readonly NetworkRig rig = new();
    /// <summary>
    /// Read before the constructor body replaces the address, so that Dispose can put it back for
    /// other tests.
    /// </summary>
    private readonly string hostBefore = AppConst.LanResourceHost;

    public UpdateGiftTests()
    {
        Tables.Fill(new GengXinYouLi { Id = Activity, FinishPar = PackageId });
        AppConst.LanResourceHost = rig.Server.Address;
        rig.Server.Do(static server => server.Feature<UpdateGifts>().Activities.Add(Activity));
        OperateActivityManager.Instance.Init();
    }

    private static OperateActivityManager Gifts => OperateActivityManager.Instance;

    /// <summary>
    /// Asks the server for the balance, so a reward that merely shows on the client doesn't count.
    /// </summary>
    private long Diamonds => rig.Server.Ask(static server => server.Players[0].Role.Has(Currency.Diamond));

    public void Dispose()
    {
        AppConst.LanResourceHost = hostBefore;
        rig.Dispose();
        phone.Dispose();
    }

    [Fact]
    public void DownloadedPackageIsRewardedAndInUseFromTheNextStartOn()
    {
        var file = "boss"u8.ToArray();
        rig.Server.Web.Pages["/Resources/android/base/boss.ab"] = file;
        // A line of the list is the name, a bar, the MD5, a semicolon and the length, which is 4
        // for "boss".
        rig.Server.Web.Pages["/Resources/android/base/files.txt"] =
            System.Text.Encoding.UTF8.GetBytes($"boss.ab|{MD5Util.Encrypt(file)};{file.Length}");
        rig.LogIn("gifts");
        rig.Until(() => Gifts.LocalUpdateGiftInfos != null, "the list of gifts");

        Gifts.StartDownloadPackageById(Activity, false);
        DownloadAnnouncementFile.Instance.Down(); // each has a download of its own
        Assert.Equal(Activity, Gifts.DownloadPackID);
        rig.Until(() => StepOf(Gifts.ServerUpdateGiftInfos) == STEP.Finish, "the end of the download");
        // With the download over, no package is marked as loading (-1), yet the version stays 1
        // until FinishUpdates below raises it to 2.
        Assert.Equal(-1, Gifts.DownloadPackID);
        Assert.Equal(1, Gifts.CurrentVersion);

        var diamonds = Diamonds;
        Gifts.SendGetUpdateAwardReq(Activity);
        rig.Until(() => StepOf(Gifts.LocalUpdateGiftInfos) == STEP.Close, "the reward");
        Assert.True(Diamonds > diamonds);

        new SceneObject("GameManager").AddComponent<GameManager>().FinishUpdates();
        Assert.Equal(PackageId, Gifts.CurrentVersion);
        Assert.Equal("boss", phone.Read("boss.ab"));
    }

    private static STEP StepOf(List<Package.UpdateAcInfo> infos) => infos.Single(info => info.acId == Activity).status;
}
