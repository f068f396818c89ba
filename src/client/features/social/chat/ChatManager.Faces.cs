using System.Text;
using GameData;
using Package;

namespace Game;

// Faces are typed as "/f07", travel as placeholders and move where they are shown.
public partial class ChatManager
{
    public const string FacePlaceholder = "/f";

    /// <summary>With its two digits.</summary>
    public const int FacePlaceholder2TotalLength = 4;

    private List<FaceSuit>? faceSuits;

    public List<FaceSuit> GetFaceSuits() => faceSuits ??= [.. DataReader<Face>.DataList
        .GroupBy(static row => row.num)
        .Select(static rows => new FaceSuit(rows.Key, [.. rows.Select(static row => GameDataUtils.GetIconName(row.icon))]))];

    public FaceSuit? GetFaceSuitByNum(int num) => GetFaceSuits().Find(suit => suit.num == num);

    /// <summary>How long the text is when it is sent.</summary>
    public int CalLengthNoContainsFace(string content) => FilterFacePlaceholder(content, out _).Length;

    /// <summary>Nobody types the sign that stands for a detail.</summary>
    public static string FilterItemPlaceholder(string content)
    {
        while (content.Contains(ItemPlaceholder))
        {
            content = content.Replace(ItemPlaceholder, "");
        }
        return content;
    }

    /// <summary>A typed text as it is sent, with a placeholder for each face.</summary>
    public string FilterFacePlaceholder(string content, out List<DetailInfo> faces)
    {
        faces = [];
        var text = new StringBuilder();
        for (var i = 0; i < content.Length; i++)
        {
            if (FindFace(content, i) is not { } face)
            {
                text.Append(content[i]);
                continue;
            }
            faces.Add(new DetailInfo { type = DetailType.DT.Face, label = "", cfgId = face.num });
            text.Append(ItemPlaceholder);
            i += FacePlaceholder2TotalLength - 1;
        }
        return text.ToString();
    }

    private FaceSuit? FindFace(string content, int index) =>
        string.CompareOrdinal(content, index, FacePlaceholder, 0, FacePlaceholder.Length) == 0 && content.Length >= index + FacePlaceholder2TotalLength
            ? GetFaceSuits().Find(suit => string.CompareOrdinal(content, index, suit.Code, 0, FacePlaceholder2TotalLength) == 0)
            : null;

    /// <param name="icons">pictures that follow each other</param>
    public sealed record FaceSuit(int num, List<string> icons)
    {
        /// <summary>What is typed for it.</summary>
        public string Code { get; } = $"{FacePlaceholder}{num:D2}";
    }
}
