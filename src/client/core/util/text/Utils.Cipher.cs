using System.Security.Cryptography;
using System.Text;

namespace Game;

public static partial class Utils
{
    /// <summary>AES with block chaining, as Base64.</summary>
    /// <param name="strKey">16, 24 or 32 bytes in UTF-8.</param>
    /// <param name="strIv">16 bytes in UTF-8.</param>
    public static string AESEncrypt(string plainText, string strKey, string strIv)
    {
        using var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(strKey);
        return Convert.ToBase64String(aes.EncryptCbc(Encoding.UTF8.GetBytes(plainText), Encoding.UTF8.GetBytes(strIv)));
    }
}
