#nullable enable

namespace Rules;

/// <summary>The number of a chapter's box says where it stands. Each part has eight bits.</summary>
public static class ChapterBoxIds
{
    public static int Of(int chapter, int type, int needStar) => (type << 8) | (chapter << 16) | needStar;

    public static (int Chapter, int Type, int NeedStar) Parts(int id) => ((id >> 16) & 0xff, (id >> 8) & 0xff, id & 0xff);
}
