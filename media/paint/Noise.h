// Chance that comes out the same on every run.
#pragma once

#include <random>

namespace art {

double noise(double x, double y, int seed = 0);                          // smooth hills, 0 to 1
double fractalNoise(double x, double y, int octaves = 5, int seed = 0);  // clouds, stone, water: hills upon hills

// Broken ground: every place belongs to the nearest of points that are scattered, one to a square.
struct Shard {
    double x, y;    // the place, from the shard's own point
    double chance;  // the shard's own, 0 to 1
    double edge;    // how much nearer than the next shard's point: 0 where two meet
};

Shard shardAt(double x, double y, int seed = 0);

class SeededRandom {
public:
    explicit SeededRandom(int seed) : source(static_cast<unsigned>(seed)) {}
    double between(double low, double high) { return low + (high - low) * unit(source); }

private:
    std::mt19937 source;
    std::uniform_real_distribution<double> unit{0, 1};
};

}  // namespace art
