using Raylib_cs;

namespace Vantrel.Desktop.Rendering.Gpu;

/// <summary>A pair of the embedded shaders, compiled.</summary>
internal sealed unsafe class ShaderProgram : IDisposable
{
    private readonly Shader _shader;
    private readonly Dictionary<string, int> _locations = [];

    public ShaderProgram(string vertexFile, string fragmentFile, string? define = null)
    {
        _shader = Raylib.LoadShaderFromMemory(Source(vertexFile, define), Source(fragmentFile, define));

        // A shader that does not compile is silently replaced by the default one.
        if (_shader.Id == 0 || _shader.Id == Rlgl.GetShaderIdDefault())
            throw new CannotStartException($"The graphics driver cannot compile {fragmentFile}: update it to one with OpenGL 3.3.");
    }

    private static string Source(string file, string? define) => string.Join('\n', Read(file).Split('\n').Select(line => line.Trim().Split(' ') switch
    {
        ["#version", _] when define is not null => $"{line}\n#define {define}",
        ["#include", var other] => Read(other),
        _ => line,
    }));

    private static string Read(string file)
    {
        using var reader = new StreamReader(typeof(ShaderProgram).Assembly.GetManifestResourceStream(file)!);
        return reader.ReadToEnd();
    }

    public void Use() => Rlgl.EnableShader(_shader.Id);

    public void Set(string name, Vector4 value) => Rlgl.SetUniform(Location(name), &value, (int)ShaderUniformDataType.Vec4, 1);

    /// <summary>Sends the rows as they lie in memory, which is what GLSL takes as columns; no transposing is needed.</summary>
    public void Set(string name, Matrix4x4 value) => Rlgl.SetUniform(Location(name), &value, (int)ShaderUniformDataType.Vec4, 4);

    public void SetTexture(string name, int slot, uint texture)
    {
        Rlgl.SetUniform(Location(name), &slot, (int)ShaderUniformDataType.Int, 1);
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture);
        Rlgl.ActiveTextureSlot(0);
    }

    private int Location(string name)
    {
        if (!_locations.TryGetValue(name, out int location))
            _locations[name] = location = Raylib.GetShaderLocation(_shader, name);
        return location;
    }

    public void Dispose() => Raylib.UnloadShader(_shader);
}
