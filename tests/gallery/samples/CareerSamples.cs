/*
 * Shows the views for changing career and for advancing within one. Receive has the practice
 * server send a record to its first player, so the state arrives as it would in play, and the view
 * is opened after it. OpenCareers is shared by the three samples of the career view, which differ
 * in the chosen career and in what was received before.
 */
using Game;
using GameData;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class CareerSamples : ISamples
{
    /// <summary>
    /// The rows for ChangeCareerSuccessUI include values that rise, fall (8200 to 7900) and stay
    /// (260 to 260), so each direction is seen.
    /// </summary>
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["ChangeCareerUI"] = static () => OpenCareers(0),
        ["ChangeCareerUI.Tasks"] = static () =>
        {
            Receive(new PushCareerTask2Client
            {
                tasks =
                {
                    new OneCareer
                    {
                        // The same career that OpenCareers gets below; with another one the view
                        // would open on a career without these tasks.
                        dstCareer = 7,
                        tasks = { new() { taskId = 1, count = 1, status = CareerTask.TaskStatus.Finish }, new() { taskId = 2, count = 1 }, new() { taskId = 3, count = 2 } },
                    },
                },
            });
            OpenCareers(7);
        },
        ["ChangeCareerUI.Paid"] = static () =>
        {
            // Career 4 is the one already had, while the view opens on 8.
            Receive(new PushHadCareer2Client { hadCareer = { 4 } });
            OpenCareers(8);
        },
        ["ChangeCareerSuccessUI"] = static () => ChangeCareerSuccessUIViewModel.ShowChangeCareer(
            [new("战力", 5210, 5436), new("气血上限", 8200, 7900), new("攻击", 812, 870), new("防御", 46, 44), new("招架率", 102, 120, true), new("暴击率", 260, 260, true)]),
        ["RankUpChangeUI"] = static () =>
        {
            EntityWorld.Instance.EntSelf!.Lv = 32;
            // The finished task is read from the data table as the first of stage 2, so it stays a
            // real task of that stage when the table changes.
            Receive(new CareerAdvancedPush { careerAdvancedInfo = new() { advancedCfgId = 401, stageCfgId = 2, finishedTaskId = { DataReader<StageInfo>.Get(2)!.taskid[0] } } });
            RankUpChangeManager.Instance.OpenRankUpChangeUI();
        },
        ["RankUpUI"] = static () =>
        {
            Receive(new CareerAdvancedPush { careerAdvancedInfo = new() { advancedCfgId = 402, stageCfgId = 4 } });
            RankUpManager.Instance.OpenRankUpUI(0);
        },
        ["RankUpChangePreviewUI"] = static () => ((RankUpChangePreviewUI)UIManagerControl.Instance.OpenUI("RankUpChangePreviewUI")!).SetData(DataReader<AdvancedJob>.Get(403)!),
    };

    private static void OpenCareers(int career)
    {
        // Sets the level on the client's own entity only, before the view reads it.
        EntityWorld.Instance.EntSelf!.Lv = 22;
        // The career travels as custom data under the view's name, so it must be added before
        // OpenUI.
        UIBaseHelp.AddCustomData("ChangeCareerUI", career);
        UIManagerControl.Instance.OpenUI("ChangeCareerUI", UINodesManager.NormalUIRoot, true, UIType.FullScreen);
    }

    /// <summary>The views show it as soon as it is there.</summary>
    private static void Receive(object news) => Samples.Server.Do(server => server.Players[0].Send(news));
}
