/*
 * Runs one drawing job from the command line and turns its outcome into the exit code: 0 if Run
 * answers true, 1 if it answers false, 2 for arguments that make no job.
 */
using Zuvanta.Tools.Render;

const string Usage = """
    Draws SVG pictures as PNG, to look at them without packing the content.

      tools/render [OPTIONS] IN.svg OUT.png      one picture
      tools/render [OPTIONS] -o DIR IN.svg ...   many at once; DIR gets a PNG of the same name for each
      tools/render --sheet W H [OPTIONS] OUT.png < PLACES
                                                 one picture of many; each line of PLACES is "IN.svg x y width height [degrees]"

      --scale S          pixels per unit (default: the picture's data-scale, else 2)
      --height H         pixels high instead of a scale
      --background HEX   colour behind the picture, as #1E4A38 (default: clear)
    """;

try
{
    // An ArgumentException out of Run also ends in the usage text.
    var job = Job.Parse(args);
    return job.Run() ? 0 : 1;
}
catch (ArgumentException e)
{
    Console.Error.WriteLine(e.Message);
    Console.Error.WriteLine(Usage);
    return 2;
}
