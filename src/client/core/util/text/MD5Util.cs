using System.Security.Cryptography;
using System.Text;

namespace Game;

/// <summary>MD5 digests as 32 lower-case hexadecimal digits: they name versions of files, they protect nothing.</summary>
public static class MD5Util
{
    public static string Encrypt(byte[] data) => Convert.ToHexStringLower(MD5.HashData(data));

    public static string Encrypt(string strPwd) => Encrypt(Encoding.UTF8.GetBytes(strPwd));

    public static string EncryptFile(string filePath)
    {
        try
        {
            using var file = File.OpenRead(filePath);
            return Convert.ToHexStringLower(MD5.HashData(file));
        }
        catch (Exception e)
        {
            Log.Error($"md5file ex :{e}");
            throw new IOException($"md5file() fail, error:{e.Message}", e);
        }
    }
}
