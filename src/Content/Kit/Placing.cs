namespace Vantrel.Content.Kit;

/// <summary>
/// Where the kit's builders put things. One rule holds for all: x and y are the CENTRE of the new part, in design
/// pixels from the upper left corner of the node it is built on. On a view's root and on its layers that is the 1080 x 1920 screen.
/// </summary>
public static class Placing
{
    extension(Node parent)
    {
        /// <summary>Makes a template's root a whole screen, with the group by which its input is switched on and off.</summary>
        public Node AsScreen()
        {
            parent.Sized(CanvasMetrics.ReferenceSize.X, CanvasMetrics.ReferenceSize.Y).GetOrAdd<Group>();
            return parent;
        }

        /// <summary>Gives the root of a smaller template, such as a card, its size.</summary>
        public Node Sized(float width, float height)
        {
            parent.Rect().Size = new Vector2(width, height);
            return parent;
        }

        /// <summary>An empty child. The positions of its own children count from its upper left corner.</summary>
        public Node Part(string name, float x, float y, float width = 0, float height = 0)
        {
            var part = new Node(name, parent).Sized(width, height);
            var size = parent.Rect().Size;
            part.Rect().AnchoredPosition = new Vector2(x - size.X / 2, size.Y / 2 - y);
            return part;
        }

        /// <summary>
        /// An empty child as large as its parent, so positions on it stay the same.
        /// It groups things that are shown, faded or moved together.
        /// </summary>
        public Node Overlay(string name)
        {
            var size = parent.Rect().Size;
            return parent.Part(name, size.X / 2, size.Y / 2, size.X, size.Y);
        }

        /// <summary>Lines its children up from left to right about its centre, whatever x and y they were given.</summary>
        public Node Row(float x, float y, float spacing = 20, string name = "Row") =>
            parent.Part(name, x, y).Add(new StackLayout { Horizontal = true, Spacing = spacing, FitsContent = true }).Node;

        /// <summary>A window that scrolls. What is built on its <c>Content.Node</c> is stacked from the top.</summary>
        public ScrollView ScrollList(float x, float y, float width, float height, float spacing = 20, Edges padding = default)
        {
            var window = parent.Part("Scroll", x, y, width, height);
            var content = window.Overlay("Content").Rect();
            content.AnchorAt(content.Pivot = new Vector2(0.5f, 1));
            content.Node.Add(new StackLayout { Spacing = spacing, Padding = padding, FitsContent = true });
            window.Add<Clip>();
            return window.Add(new ScrollView { Content = content });
        }

        /// <summary>Makes the node inactive, so that it starts hidden.</summary>
        public Node Hidden()
        {
            parent.SetActive(false);
            return parent;
        }
    }

    extension<T>(T part) where T : Component
    {
        /// <summary>Renames its node, for code that finds children by name.</summary>
        public T Named(string name) => part.With(_ => part.Node.Name = name);

        /// <summary>Makes the part's node inactive, so that it starts hidden.</summary>
        public T Hidden() => part.With(_ => part.Node.SetActive(false));

        /// <summary>Turns the part's node clockwise.</summary>
        public T Turned(float degrees) => part.With(_ => part.Node.LocalAngles = new Vector3(0, 0, -degrees));

        public T With(Action<T> change)
        {
            change(part);
            return part;
        }
    }

    public static T Tinted<T>(this T graphic, Color color) where T : Graphic => graphic.With(_ => graphic.Color = color);

    public static T Faded<T>(this T graphic, float alpha) where T : Graphic => graphic.With(_ => graphic.Alpha = alpha);
}
