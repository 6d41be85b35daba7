"""Things that we paint ourselves.

    @painted
    def dye_pot(p): ...         # the thing `dye-pot`, on a Pic of 1000 x 1000; it may be smaller, what is empty is cut off
"""
SIDE = 1000  # of the picture that a thing is painted on
OWN = {}


def painted(function):
    """names a thing after the function that paints it"""
    name = function.__name__.replace('_', '-')
    if name in OWN:
        raise ValueError(f'{name} is painted in {OWN[name].__module__} and in {function.__module__}')
    OWN[name] = function
    return function
