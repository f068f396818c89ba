using System.Security.Cryptography;
using System.Text.Json;

namespace Practice;

/// <summary>Puts packs of new resources where clients look for them, with the page that describes them.</summary>
public static class UpdateFiles
{
    /// <param name="version">"yyMMddHHmm"; from now on the newest</param>
    /// <param name="packs">zip files by kind ("Core", "CorePatch", "Extend", "ExtendPatch"), in the order of their installation</param>
    public static void Publish(this WebSite web, string version, params (string Kind, byte[] Zip)[] packs)
    {
        var page = new Dictionary<string, object> { ["InstallOrder"] = string.Join(',', packs.Select(pack => pack.Kind)) };
        foreach (var (kind, zip) in packs)
        {
            var file = new { Md5 = Convert.ToHexStringLower(MD5.HashData(zip)), FileSize = zip.Length };
            string folder = char.ToLowerInvariant(kind[0]) + kind[1..];
            if (kind.EndsWith("Patch", StringComparison.Ordinal))
            {
                page[kind + "Map"] = new Dictionary<string, object> { [version] = file };
                web.Pages[$"/resPatch/{folder}/{version}/{version}.zip"] = zip;
            }
            else
            {
                page[kind + "Version"] = version;
                page[kind + "FileInfo"] = file;
                web.Pages[$"/resPatch/{folder}/{version}.zip"] = zip;
            }
        }
        web.Pages[$"/resPatch/config/{version}.json"] = JsonSerializer.SerializeToUtf8Bytes(page);
        web.ServerList.ResVersion = version;
    }
}
