// The course of a tween: each function turns the share of time that has passed into the share of the change.
#pragma once

using Ease = double (*)(double);

double linear(double t);
double quadOut(double t);
double sineIn(double t);
double sineOut(double t);
double sineInOut(double t);
double cubicInOut(double t);
double expoInOut(double t);
double backIn(double t);
double backOut(double t);
double elasticOut(double t);  // swings around the end, less and less
