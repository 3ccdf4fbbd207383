using System.Text.Json;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Runtime;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Configuration.Server;

/// <summary>Fetches the configuration and keeps it in the cache file, from which it serves the next start.</summary>
public sealed class MediationConfigManager(string cacheFilePath)
{
    private const long RefreshMilliseconds = 1_800_000;

    /// <summary>Many times the size of a configuration. Without a limit, a server that never stops sending would fill the memory.</summary>
    private const int MaxBytes = 512 * 1024;

    private static readonly TimeSpan _timeout = TimeSpan.FromSeconds(30);

    // A semaphore, because the fetch holds it across a wait and may come back on another thread.
    private readonly SemaphoreSlim _fileLock = new(1);
    private long _lastRefreshTime;
    private bool _refreshing;

    public async Task<ResponseData?> GetCachedConfig() => await Workers.Run(GetCachedAdsConfig).InLaterFrame();

    private ResponseData? GetCachedAdsConfig()
    {
        _fileLock.Wait();
        try
        {
            return File.Exists(cacheFilePath) ? MediationJson.Read<Response>(File.ReadAllText(cacheFilePath))?.Data : null;
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            // Failing here would also stop the refresh that repairs the file, and so end all ads for good.
            Log.Warning($"The cached ad configuration cannot be read; the built-in one serves. {error.Message}");
            if (error is JsonException)
                Files.SetAside(cacheFilePath);
            return null;
        }
        finally
        {
            _fileLock.Release();
        }
    }

    public bool ShouldRefresh() => !_refreshing && GameTime.GetTimestamps() - _lastRefreshTime > RefreshMilliseconds;

    public async Task<ResponseData?> RefreshControllerFromServer()
    {
        _refreshing = true;
        try
        {
            var url = CorvaneMediation.Instance.GetRemoteUrl();
            L.D($"开始刷新Mediation本地配置-MediationURL: {url.AbsoluteUri}");
            var handler = Devices.Get<IConfigTransport>(() => new LocalConfigTransport()).CreateHandler(url.Authority);
            var data = await Workers.Run(() => Fetch(handler, url)).InLaterFrame();
            L.D("成功刷新Mediation默认配置：" + cacheFilePath);
            _lastRefreshTime = GameTime.GetTimestamps();
            return data;
        }
        catch (Exception error)
        {
            L.D($"刷新Mediation默认配置失败，原因如下：{error}");
            throw;
        }
        finally
        {
            _refreshing = false;
        }
    }

    private async Task<ResponseData?> Fetch(HttpMessageHandler handler, Uri url)
    {
        using var client = new HttpClient(handler) { Timeout = _timeout, MaxResponseContentBufferSize = MaxBytes };
        await _fileLock.WaitAsync().ConfigureAwait(false);
        try
        {
            var text = await client.GetStringAsync(url).ConfigureAwait(false);
            var data = Accept(text);
            Files.WriteWhole(cacheFilePath, text);
            return data;
        }
        finally
        {
            _fileLock.Release();
        }
    }

    private static ResponseData? Accept(string text)
    {
        if (text.Length == 0)
            throw new InvalidDataException("Response content is null");
        var response = MediationJson.Read<Response>(text) ?? throw new InvalidDataException("Response parse failed!");
        return response.Status == "ok" ? response.Data : throw new InvalidDataException($"Error happened!errno:{response.Errno}");
    }
}
