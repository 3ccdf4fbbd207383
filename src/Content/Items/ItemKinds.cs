/*
 * Holds one shared recipe object for each ordinary item, in a list whose order carries meaning.
 * ItemTemplates goes through the list to register a template for each recipe and to warm up the
 * castings, and takes the tutorial's items from it first.
 */
using Vantrel.Content.Items.AnimalHead;
using Vantrel.Content.Items.Dessert;
using Vantrel.Content.Items.FastFood;
using Vantrel.Content.Items.Fruit;
using Vantrel.Content.Items.Hat;
using Vantrel.Content.Items.Instrument;
using Vantrel.Content.Items.Medieval;
using Vantrel.Content.Items.Plant;
using Vantrel.Content.Items.Sculpting;
using Vantrel.Content.Items.Sea;
using Vantrel.Content.Items.Sports;
using Vantrel.Content.Items.Toy;
using Vantrel.Content.Items.Vehicle;

namespace Vantrel.Content.Items;

/// <summary>The recipes of all items, eight to a pack, in the order in which the packs open.</summary>
internal static class ItemKinds
{
    /// <summary>
    /// A pack has no marker of its own: it is a run of eight places, so item n belongs to pack n /
    /// 8, counted from 0. SailingBoat at place 10 is in pack 1. Adding or removing a single item
    /// shifts those after it into other packs, so replace items one for one or add eight at the
    /// end. The sports pack is one pack, though it is written on two lines.
    /// </summary>
    public static IReadOnlyList<Recipe> Ordinary { get; } =
    [
        new Apple(), new Banana(), new Pear(), new OrangeSlice(), new Grapes(), new Blueberry(), new Coconut(), new Watermelon(),
        new Car(), new Rocket(), new SailingBoat(), new RubberDuck(), new TeddyBear(), new Robot(), new BeachBall(), new BuildingBlock(),
        new Donut(), new Cupcake(), new IceCream(), new Lollipop(), new IcePop(), new CandyCane(), new Chocolate(), new CakeSlice(),
        new Cat(), new Panda(), new Frog(), new Pig(), new Fox(), new Elephant(), new Parrot(), new Giraffe(),
        new Football(), new Basketball(), new Whistle(), new RollerSkate(),
        new Skateboard(), new Dumbbell(), new CurlingStone(), new TennisRacket(),
        new Carrot(), new Mushroom(), new Cactus(), new Acorn(), new Garlic(), new Aubergine(), new Sunflower(), new Strawberry(),
        new Burger(), new Fries(), new Pizza(), new HotDog(), new SushiRoll(), new SodaCup(), new Milkshake(), new Bottle(),
        new ClownFish(), new Axolotl(), new Crab(), new Octopus(), new Penguin(), new Turtle(), new Pufferfish(), new Shark(),
        new Guitar(), new Drum(), new Trumpet(), new Maraca(), new Piano(), new Xylophone(), new Microphone(), new Accordion(),
        new Bus(), new Aeroplane(), new Locomotive(), new Helicopter(), new Tractor(), new Scooter(), new Excavator(), new FireEngine(),
        new Gem(), new Crown(), new Tower(), new Shield(), new Knight(), new Potion(), new Barrel(), new DragonEgg(),
        new TopHat(), new PartyHat(), new SantaHat(), new ChefHat(), new CowboyHat(), new VikingHelmet(), new Cap(), new JesterHat(),
    ];

    /// <summary>
    /// Filters the list anew whenever it is enumerated, and gives the same objects as Ordinary, in
    /// the same order: Apple, Banana, SailingBoat.
    /// </summary>
    public static IEnumerable<Recipe> Tutorial => Ordinary.Where(kind => kind is Apple or Banana or SailingBoat);
}
