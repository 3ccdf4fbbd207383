/*
 * Builds a program from two embedded files and sets its uniforms. The constructor reads each file
 * through Source, which expands it line by line, then compiles, attaches and links. Use must come
 * before Set and SetTexture, because OpenGL writes uniforms to the program in use.
 */
using Silk.NET.OpenGL;

namespace Vantrel.Desktop.Rendering.Gpu;

/// <summary>A pair of the embedded shaders, compiled.</summary>
internal sealed unsafe class ShaderProgram : IDisposable
{
    private readonly uint _program = Gl.Api.CreateProgram();
    private readonly Dictionary<string, int> _locations = [];

    public ShaderProgram(string vertexFile, string fragmentFile, string? define = null)
    {
        uint[] shaders =
        [
            Attach(ShaderType.VertexShader, Source(vertexFile, define)),
            Attach(ShaderType.FragmentShader, Source(fragmentFile, define)),
        ];
        Gl.Api.LinkProgram(_program);
        // A shader that failed to compile makes linking fail as well, so this one check covers
        // both steps.
        if (Gl.Api.GetProgram(_program, ProgramPropertyARB.LinkStatus) == 0)
            throw new CannotStartException(
                $"The graphics driver cannot compile {fragmentFile}: update it to one with OpenGL 3.3.\n\n{Complaints(shaders)}");
    }

    /// <summary>The driver's own words, without which a player's report would not tell what is wrong.</summary>
    private string Complaints(uint[] shaders) =>
        string.Join('\n', shaders.Select(Gl.Api.GetShaderInfoLog).Append(Gl.Api.GetProgramInfoLog(_program))).Trim();

    private uint Attach(ShaderType type, string source)
    {
        var shader = Gl.Api.CreateShader(type);
        Gl.Api.ShaderSource(shader, source);
        Gl.Api.CompileShader(shader);
        Gl.Api.AttachShader(_program, shader);

        // An attached shader lives on until its program is deleted.
        Gl.Api.DeleteShader(shader);
        return shader;
    }

    private static string Source(string file, string? define) =>
        string.Join('\n', Read(file).Split('\n').Select(line => Expand(line, define)));

    /// <summary>
    /// The define goes after the version line, which GLSL wants first: with EXACT, "#version 330"
    /// gains the line "#define EXACT". Only a version line of two words matches, and the text of an
    /// included file is inserted without being expanded itself.
    /// </summary>
    private static string Expand(string line, string? define) => line.Trim().Split(' ') switch
    {
        ["#version", _] when define is not null => $"{line}\n#define {define}",
        ["#include", var other] => Read(other),
        _ => line,
    };

    private static string Read(string file)
    {
        // A name that is not embedded gives null, and StreamReader throws.
        using var reader = new StreamReader(typeof(ShaderProgram).Assembly.GetManifestResourceStream(file)!);
        return reader.ReadToEnd();
    }

    public void Use() => Gl.Api.UseProgram(_program);

    public void Set(string name, Vector4 value) => Gl.Api.Uniform4(Location(name), 1, (float*)&value);

    /// <summary>Sends the rows as they lie in memory, which is what GLSL takes as columns; no transposing is needed.</summary>
    public void Set(string name, Matrix4x4 value) => Gl.Api.Uniform4(Location(name), 4, (float*)&value);

    public void SetTexture(string name, int slot, uint texture)
    {
        Gl.Api.Uniform1(Location(name), slot);
        Gl.BindTexture(texture, slot);
    }

    /// <summary>
    /// A name that the linked program does not use gives -1, which is kept as well, and OpenGL
    /// ignores values set at -1.
    /// </summary>
    private int Location(string name)
    {
        if (!_locations.TryGetValue(name, out var location))
            _locations[name] = location = Gl.Api.GetUniformLocation(_program, name);
        return location;
    }

    public void Dispose() => Gl.Api.DeleteProgram(_program);
}
