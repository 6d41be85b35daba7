"""Gives volume to any group of shapes together: dark inside the edge that turns from the sun, bright inside the other one."""
from contextlib import contextmanager

from baking.paint import SHADE


@contextmanager
def relief(p, size, dark=0.55, light=0.5, shade=SHADE, glow='#fff6dc', tf=''):
    """size: about the thickness of what is painted inside; where shapes of the group overlap, no seam shows"""
    s = size * 0.14
    effect = p._define(
        '<filter id="%s" x="-25%%" y="-25%%" width="150%%" height="150%%" color-interpolation-filters="sRGB">'
        '<feComponentTransfer in="SourceAlpha" result="out"><feFuncA type="table" tableValues="1 0"/></feComponentTransfer>'
        f'<feGaussianBlur in="out" stdDeviation="{s:.1f}"/><feOffset dx="{-s*.8:.1f}" dy="{-s:.1f}" result="far"/>'
        f'<feFlood flood-color="{shade}" flood-opacity="{dark}"/><feComposite in2="far" operator="in"/>'
        '<feComposite in2="SourceAlpha" operator="in" result="dark"/>'
        f'<feGaussianBlur in="out" stdDeviation="{s*.6:.1f}"/><feOffset dx="{s*.45:.1f}" dy="{s*.6:.1f}" result="near"/>'
        f'<feFlood flood-color="{glow}" flood-opacity="{light}"/><feComposite in2="near" operator="in"/>'
        '<feComposite in2="SourceAlpha" operator="in" result="light"/>'
        '<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="dark"/><feMergeNode in="light"/></feMerge></filter>'
    )
    p.add(f'<g filter="{effect}"' + (f' transform="{tf}"' if tf else '') + '>')
    yield
    p.add('</g>')
