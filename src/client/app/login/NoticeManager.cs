using System.Collections;
using System.Text.Json;

namespace Game;

/// <summary>The numbered notices of the program itself.</summary>
public class NoticeManager
{
    private const string NoticesFile = "notices.json";
    private const string BuiltIn = """
        {
          "1": { "title": "九霄剑歌", "content": "欢迎来到九霄。剑起苍穹，歌尽江湖。" },
          "2": { "title": "文明游戏", "content": "请勿泄露您的账号，官方人员不会向您索要账号信息。" },
          "3": { "title": "健康游戏", "content": "适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。" }
        }
        """;

    public static NoticeManager Instance { get; } = new();

    /// <summary>From "1" on, without gaps.</summary>
    public Dictionary<string, Notice> DataHashtable { get; private set; } = [];

    public void Init() => DataHashtable = JsonSerializer.Deserialize<Dictionary<string, Notice>>(BuiltIn)!;

    /// <summary>A routine that fetches newer notices and shows them.</summary>
    public IEnumerator requestContent()
    {
        var fetch = Fetch();
        while (!fetch.IsCompleted)
        {
            yield return null;
        }
        if (!fetch.IsCompletedSuccessfully)
        {
            Log.Info(fetch.Exception?.InnerException?.Message);
            yield break;
        }
        DataHashtable = fetch.Result;
        NoticeUI.OpenView();
    }

    private static async Task<Dictionary<string, Notice>> Fetch()
    {
        using var answer = await ViewTools.OpenURL(AppConst.ServerListHost + NoticesFile)!;
        return JsonSerializer.Deserialize<Dictionary<string, Notice>>(await answer.EnsureSuccessStatusCode().Content.ReadAsStringAsync())!;
    }

    public record Notice(string title, string content);
}
