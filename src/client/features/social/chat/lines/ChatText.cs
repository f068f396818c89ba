using System.Text;
using GameData;
using Package;

namespace Game;

/// <summary>What a line of the chat shows: the words with their markup, and where its faces and links stand in them.</summary>
public sealed class ChatText
{
    /// <summary>As wide as the letters are high, so that a face fits in.</summary>
    private const char RoomForFace = '\u3000';

    private const int QuestionTitle = 530207;

    private readonly StringBuilder text = new();
    private readonly List<(DetailInfo Detail, int Start, int End)> details = [];

    /// <summary>In their order. Ends are exclusive.</summary>
    public IReadOnlyList<(DetailInfo Detail, int Start, int End)> Details => details;

    public override string ToString() => text.ToString();

    public ChatText Append(string markup)
    {
        text.Append(markup);
        return this;
    }

    /// <summary>What somebody has said, with its details in their places and the things that have none behind it.</summary>
    public ChatText AppendContent(ChatManager.ChatInfo chatInfo)
    {
        if (ReadQuiz(chatInfo.Quiz, chatInfo.chat_content) is { } quiz)
        {
            return Append(quiz);
        }
        var parts = chatInfo.chat_content.Split(ChatManager.ItemPlaceholder);
        for (var i = 0; i < parts.Length; i++)
        {
            text.Append(chatInfo.IsFromPlayer ? parts[i].Plain() : parts[i]);
            if (i == parts.Length - 1)
            {
                break;
            }
            if (i >= chatInfo.items.Count || !TryAppend(chatInfo.items[i]))
            {
                text.Append(ChatManager.ItemPlaceholder);
            }
        }
        foreach (var item in chatInfo.items.Skip(parts.Length - 1).Where(static item => item.type == DetailType.DT.Equipment))
        {
            TryAppend(item);
        }
        return this;
    }

    /// <summary>A thing by the name that it has in the game, in the colour of its quality; others as they are called.</summary>
    public static string GetDetailInfoName(DetailInfo detail) => detail.type != DetailType.DT.Equipment ? (detail.label ?? "").Plain()
        : GameTables.Instance.Row<Items>(detail.cfgId) is { } item ? GameDataUtils.GetItemNameCustom(item, $"[{Words.Of(item.name)}]")
        : "";

    /// <summary>The quiz of a guild comes as parts between bars: a question has its title first, of an answer the last counts.</summary>
    private static string? ReadQuiz(DetailType.DT? part, string content)
    {
        var parts = content.Plain().Split('|', StringSplitOptions.RemoveEmptyEntries);
        return part switch
        {
            _ when parts.Length == 0 => null,
            DetailType.DT.GuildQuestion => TextColorMgr.GetColorByID(Words.Of(QuestionTitle, parts[0]), TextColorMgr.RGB.A3) + "\n" + string.Concat(parts[1..]),
            DetailType.DT.GuildQuestionNotice => string.Join('\n', parts.Select(static part => "◆ " + part)),
            DetailType.DT.GuildRightAnswer => TextColorMgr.GetColorByID(parts[^1], TextColorMgr.RGB.A5),
            _ => null,
        };
    }

    private bool TryAppend(DetailInfo detail)
    {
        var name = detail.type != DetailType.DT.Face ? GetDetailInfoName(detail)
            : ChatManager.Instance.GetFaceSuitByNum(detail.cfgId) != null ? $"{RoomForFace}"
            : "";
        if (name.Length > 0)
        {
            details.Add((detail, text.Length, text.Length + name.Length));
            text.Append(name);
        }
        return name.Length > 0;
    }
}
