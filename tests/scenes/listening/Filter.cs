namespace Zuvanta.Scenes.Listening;

/// <summary>A filter of second order for one channel.</summary>
sealed class Filter(double b0, double b1, double b2, double a1, double a2)
{
    double first, second;

    /// <summary>Lets an octave round a frequency pass.</summary>
    public static Filter Octave(double frequency, int sampleRate)
    {
        double turn = 2 * Math.PI * frequency / sampleRate, width = Math.Sin(turn) * Math.Sinh(Math.Log(2) / 2 * turn / Math.Sin(turn)), whole = 1 + width;
        return new(width / whole, 0, -width / whole, -2 * Math.Cos(turn) / whole, (1 - width) / whole);
    }

    public double Pass(double sample)
    {
        double result = b0 * sample + first;
        first = b1 * sample - a1 * result + second;
        second = b2 * sample - a2 * result;
        return result;
    }
}
