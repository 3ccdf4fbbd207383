namespace Vantrel.Engine.Interface.Handling;

/// <summary>Takes the keyboard while it is selected.</summary>
public interface IKeyHandler
{
    void OnKey(Key key);

    void OnText(string text);
}
